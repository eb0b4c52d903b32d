/*
 * Loads the leaderboard from the device and then from the cloud, and publishes each answer through
 * one property. A load number shared by the methods keeps older answers out.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleLeaderboardModel(
    INimbalLeaderboardRepository<ZandleLeaderboardProperties, ZandleUser, int> leaderboardRepository) : IZandleLeaderboardModel
{
    private readonly BehaviorProperty<NimbalLeaderboard<ZandleUser, int>?> _leaderboard = new(null);
    private int _load;

    public IProperty<NimbalLeaderboard<ZandleUser, int>?> Leaderboard => _leaderboard;

    public void Initialize() => LoadEverywhere().Forget();

    private async Task LoadEverywhere()
    {
        // A second Initialize makes the number 2, and whatever load 1 still brings is then
        // dropped.
        var load = ++_load;
        await Load(LoadingMode.Local, load);
        await Load(LoadingMode.Remote, load);
    }

    /// <summary>An answer that comes after the player changed has the former one's row.</summary>
    private async Task Load(LoadingMode loadingMode, int load)
    {
        // Caught for each mode separately, so a failed local read does not prevent the remote one,
        // and the last board stays up.
        try
        {
            var board = await leaderboardRepository.GetLeaderboard(new(DescendingSorting: true), loadingMode);
            if (load == _load)
                _leaderboard.Set(board);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
