namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What the daily-challenges screen remembers on the device.</summary>
public interface IDailyChallengesPlayerPrefsRepository
{
    bool DailyChallengesInfoShowed { get; set; }
}
