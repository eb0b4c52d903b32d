using Kestrova.Common.Domain.Entities;
using Kestrova.Core;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Asks for an ad between two screens.</summary>
public sealed class InterstitialAdViewModel : Bundle
{
    public InterstitialAdViewModel(string adPlacement)
        : this(adPlacement, [])
    {
    }

    public InterstitialAdViewModel(string adPlacement, List<CustomAdEvent> customAdEvents) =>
        (AdPlacement, CustomAdEvents) = (adPlacement, customAdEvents);

    /// <summary>No ad: the next screen opens at once.</summary>
    public static InterstitialAdViewModel None => new(string.Empty) { IsNone = true };

    public string AdPlacement { get; }

    /// <summary>Events that are sent besides the usual ones.</summary>
    public List<CustomAdEvent> CustomAdEvents { get; }

    public bool IsNone { get; private init; }
}
