using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>What makes an ad that of one game.</summary>
/// <param name="Name">The game's name.</param>
/// <param name="Accent">What its name and its buttons are written in.</param>
/// <param name="Stage">The ground that the story of the ad is told on.</param>
/// <param name="Pairs">Three pairs of numbers that go together by the rules of the game.</param>
public sealed record HouseAdBrand(string Name, Color Accent, ColorGradient Stage, params (int First, int Second)[] Pairs)
{
    /// <summary>The picture that stands for a number, drawn in white. Without it a number is written as digits.</summary>
    public Func<int, string>? PictureOf { get; init; }

    /// <summary>The banner stands among the game's own colours: a game that has dark looks too says here which.</summary>
    public HouseBannerColors BannerColors { get => field ?? new(Color.White.WithAlpha(0.6f), Ink, MutedInk); init; }

    /// <summary>What texts are written in: a dark shade of the accent.</summary>
    internal Color Ink => Color.Lerp(Color.Black, Accent, 0.3f);

    internal Color MutedInk => Color.Lerp(Color.Hex("#6B717F"), Accent, 0.3f);

    /// <summary>What the whole ad lies on: paper with a touch of the accent.</summary>
    internal ColorGradient Ground => new(Color.Lerp(Color.White, Accent, 0.03f), Color.Lerp(Color.White, Accent, 0.14f));
}
