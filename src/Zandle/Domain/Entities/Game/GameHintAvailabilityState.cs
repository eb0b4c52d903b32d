namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Whether a hint can be used now, only after an ad, or not at all.</summary>
public enum GameHintAvailabilityState
{
    Unavailable = 0,
    Available = 1,
    AvailableByAds = 2,
}
