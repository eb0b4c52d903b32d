namespace Kestrova.Common.Domain.Entities;

/// <summary>When one placement may show its ads. A new one shows none. Times are in seconds.</summary>
public sealed class AdPlacementSettings(string placement)
{
    public string Placement { get; } = placement;

    public bool IsActive { get; set; }

    /// <summary>Whether <see cref="FullscreenInterval"/> replaces the interval that holds for the whole application.</summary>
    public bool IsFullscreenIntervalEnabled { get; set; }

    public int FullscreenInterval { get; set; }

    /// <summary>Whether <see cref="RewardedFullscreenInterval"/> holds after a rewarded ad.</summary>
    public bool IsRewardedFullscreenIntervalEnabled { get; set; }

    public int RewardedFullscreenInterval { get; set; }

    /// <summary>Whether the placement sleeps after the start; it also lets the run's first ad come without an interval.</summary>
    public bool IsWakeUpTimeEnabled { get; set; }

    public int WakeUpTime { get; set; }

    public bool IsBlockUntilSpecifiedSessionEnabled { get; set; }

    public int BlockUntilSpecifiedSession { get; set; }

    public bool IsBlockUntilSpecifiedDailySessionEnabled { get; set; }

    public int BlockUntilSpecifiedDailySession { get; set; }
}
