using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>What a banner is drawn in.</summary>
/// <param name="Face">What its texts stand on.</param>
public sealed record HouseBannerColors(Color Face, Color Ink, Color MutedInk);
