using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Actions;

/// <summary>Counts a start of the application. Call it once a run.</summary>
public interface IStartApplicationSessionAction
{
    void Execute();
}

/// <inheritdoc />
public sealed class StartApplicationSessionAction(
    IPlayerPrefsRepository playerPrefsRepository,
    ISessionDataRepository sessionDataRepository,
    IDailyDataRepository dailyDataRepository) : IStartApplicationSessionAction
{
    public void Execute()
    {
        dailyDataRepository.SetActiveDay(WallClock.Now.DayOfYear);
        sessionDataRepository.StartSession();
        if (sessionDataRepository.IsFirstSession() || playerPrefsRepository.AppFirstOpenTime == 0)
            playerPrefsRepository.AppFirstOpenTime = WallClock.UtcNow.ToUnixTimestamp();
        dailyDataRepository.IncrementAppOpenCount();
    }
}
