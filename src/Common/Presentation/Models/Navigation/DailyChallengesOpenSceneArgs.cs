using Kestrova.Core;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.Models.Navigation;

/// <summary>Opens the daily challenges on the month of a date.</summary>
public sealed class DailyChallengesOpenSceneArgs : Bundle
{
    private const string Key = "";

    public DailyChallengesOpenSceneArgs(DateTime startMonth) => Set(Key, startMonth);

    public static DailyChallengesOpenSceneArgs Default => new(WallClock.Now);

    public DateTime RequestedMonth => Get(Key, WallClock.Now);
}
