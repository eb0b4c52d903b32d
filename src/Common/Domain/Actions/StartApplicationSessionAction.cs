using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Extentions;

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
        dailyDataRepository.SetActiveDay(DateTime.Now.DayOfYear);
        sessionDataRepository.StartSession();
        if (sessionDataRepository.IsFirstSession() || playerPrefsRepository.AppFirstOpenTime == 0)
            playerPrefsRepository.AppFirstOpenTime = DateTime.UtcNow.ToUnixTimestamp();
        dailyDataRepository.IncrementAppOpenCount();
    }
}
