using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Asks for one ad out of several.</summary>
/// <param name="requestCode">The opener's own number, handed back with the result.</param>
/// <param name="requestedAds">The placements by kind of ad, in the order in which they are to be tried.</param>
public sealed class AdDialogViewModel(int requestCode, Dictionary<AdType, string> requestedAds)
{
    public int RequestCode { get; } = requestCode;

    public Dictionary<AdType, string> RequestedAds { get; } = requestedAds;
}
