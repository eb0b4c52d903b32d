using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The best scores of all players.</summary>
public interface IZandleLeaderboardModel
{
    /// <summary>None until loaded.</summary>
    IProperty<NimbalLeaderboard<ZandleUser, int>?> Leaderboard { get; }

    /// <summary>Loads what this device knows, then what the cloud knows.</summary>
    void Initialize();
}
