/*
 * Passes login, logout and account queries to one Facebook repository, which holds the session;
 * this class adds no state.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class FacebookModel : IFacebookModel
{
    private readonly IFacebookRepository _facebook = new FacebookRepository();

    public Task Initialize() => _facebook.Initialize();

    public bool IsLoggedIn() => _facebook.IsLoggedIn();

    public void Logout() => _facebook.Logout();

    public Task<FacebookCredentials> Login() => _facebook.Login();

    /// <summary>
    /// The account may be null, so callers must be ready for a player without one.
    /// </summary>
    public Task<FacebookAccount?> GetAccount() => _facebook.GetAccount();
}
