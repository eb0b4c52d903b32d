using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The signed-in player, kept up to date until it is disposed, and any other player by id.</summary>
public interface IZandleUsersModel : IDisposable
{
    /// <summary>None until loaded.</summary>
    IProperty<ZandleUser?> MyUser { get; }

    void Initialize();

    void LoadMyUser();

    /// <summary>None when there is no such player, or they can not be read.</summary>
    Task<ZandleUser?> GetUser(LoadingMode loadingMode, string userId);
}
