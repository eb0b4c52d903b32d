using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads how far the player got on one day.</summary>
public interface IDailyChallengeResultMapper<TDayResult>
{
    DailyChallengeResult Map(TDayResult result);
}

/// <inheritdoc />
/// <remarks>The day's saved game is not among it: who needs it asks the game's repository.</remarks>
public sealed class NimbalDailyChallengeResultMapper : IDailyChallengeResultMapper<DcDayResult>
{
    private const int Completed = 100;

    public DailyChallengeResult Map(DcDayResult result) => new(
        UnixTime.GetDateTime(result.DayTimestamp), result.Progress, result.Progress == Completed, gameSaveData: "{}", hasGameSave: true);
}
