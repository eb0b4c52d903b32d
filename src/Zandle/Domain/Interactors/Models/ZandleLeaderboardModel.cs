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

    public IProperty<NimbalLeaderboard<ZandleUser, int>?> Leaderboard => _leaderboard;

    public void Initialize() => _ = LoadEverywhere();

    private async Task LoadEverywhere()
    {
        await Load(LoadingMode.Local);
        await Load(LoadingMode.Remote);
    }

    private async Task Load(LoadingMode loadingMode)
    {
        try
        {
            _leaderboard.Set(await leaderboardRepository.GetLeaderboard(new(DescendingSorting: true), loadingMode));
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
