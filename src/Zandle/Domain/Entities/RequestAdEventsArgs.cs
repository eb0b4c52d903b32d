using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A game's wish for an ad.</summary>
public sealed class RequestAdEventsArgs(GameHintId hint, Dictionary<AdType, string> ads) : EventArgs
{
    /// <summary>The hint to refill; none for reviving a game.</summary>
    public GameHintId Hint { get; } = hint;

    /// <summary>The placements by kind of ad, in the order in which they are to be tried.</summary>
    public Dictionary<AdType, string> Ads { get; } = ads;

    internal static RequestAdEventsArgs ForPlacement(GameHintId hint, string placement) => new(hint, new()
    {
        [AdType.Rewarded] = $"rewarded_{placement}",
        [AdType.Interstitial] = $"interstitial_{placement}",
    });
}
