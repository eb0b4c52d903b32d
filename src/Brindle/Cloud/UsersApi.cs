/*
 * Describes the requests for a player's belongings, statistics and account. Most go through Call,
 * which wraps the form and requires the game token; UpdateUser goes through Post and is reached by
 * way of Deprecated, which returns this same object.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IUsersApi" />
public sealed class UsersApi(IHostProvider hostProvider) : CloudService(hostProvider), IUsersApi, IUsersApi.IDeprecated
{
    public const string GetInventoryEndpoint = "/users-getInventory";
    public const string GetStatsEndpoint = "/users-getStats";
    public const string DeleteUserEndpoint = "/users-deleteUser";
    public const string UpdateUserEndpoint = "/updateUser";

    public IUsersApi.IDeprecated Deprecated() => this;

    /// <summary>
    /// The player id is required only when IsRequestedAlreadyKnownPlayer is false; GetStats keeps
    /// the same rule.
    /// </summary>
    public IHttpRequest<GetUserInventoryResponse> GetInventory(GetUserDataForm form) =>
        Call<GetUserInventoryResponse>(GetInventoryEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldPlayerId(!form.IsRequestedAlreadyKnownPlayer).Build();

    public IHttpRequest<GetUserStatsResponse> GetStats(GetUserDataForm form) =>
        Call<GetUserStatsResponse>(GetStatsEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldPlayerId(!form.IsRequestedAlreadyKnownPlayer).Build();

    /// <summary>
    /// Sends no form and requires no id, so the game token alone tells whose account is meant.
    /// </summary>
    public IHttpRequest<EmptyFunctionResult> DeleteUser() =>
        Call<EmptyFunctionResult>(DeleteUserEndpoint).Build();

    /// <summary>
    /// Post sends the form bare and requires no token by itself, so the token is required here.
    /// </summary>
    public IHttpRequest<FirebaseResponse> UpdateUser(UpdateUserForm form) =>
        Post<FirebaseResponse>(UpdateUserEndpoint, form).SetRequiredGameToken(true).Build();
}
