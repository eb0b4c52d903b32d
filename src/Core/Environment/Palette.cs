using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>
/// The colours of the game by what they are for. Layouts take their colours from here and may keep them: they are always
/// those of the theme that is on top.
/// </summary>
public static class Palette
{
    private static readonly Dictionary<string, Swatch> s_swatches = [];

    /// <summary>What can be pressed, and the selected cell.</summary>
    public static Color Primary { get; } = Named("primary");

    /// <summary>The lower lip of a primary button.</summary>
    public static Color PrimaryLip { get; } = Named("primaryLip");

    /// <summary>A faint wash of the primary colour: rings around the selected, backgrounds of icons.</summary>
    public static Color PrimarySoft { get; } = Named("primarySoft");

    /// <summary>The face of a primary button, from top to bottom.</summary>
    public static ColorGradient PrimaryGradient { get; } = new(Named("primaryTop"), Named("primaryBottom"));

    /// <summary>Digits and titles.</summary>
    public static Color Ink { get; } = Named("ink");

    /// <summary>Captions and longer texts.</summary>
    public static Color MutedInk { get; } = Named("mutedInk");

    /// <summary>Cleared digits, days to come, disabled texts.</summary>
    public static Color FaintInk { get; } = Named("faintInk");

    /// <summary>Texts and icons on a coloured surface.</summary>
    public static Color OnColor { get; } = Named("onColor");

    /// <summary>The window behind everything, from top to bottom.</summary>
    public static ColorGradient Background { get; } = new(Named("backgroundTop"), Named("backgroundBottom"));

    public static Color Card { get; } = Named("card");

    /// <summary>The lower lip of a white button.</summary>
    public static Color CardLip { get; } = Named("cardLip");

    /// <summary>Lines between cells and sections.</summary>
    public static Color Line { get; } = Named("line");

    /// <summary>The empty part of bars and rings.</summary>
    public static Color Track { get; } = Named("track");

    /// <summary>Rewards, hints and stars.</summary>
    public static Color Reward { get; } = Named("reward");

    /// <summary>Hinted cells.</summary>
    public static Color RewardSoft { get; } = Named("rewardSoft");

    public static ColorGradient RewardGradient { get; } = new(Named("rewardTop"), Named("reward"));

    /// <summary>Texts on <see cref="RewardSoft"/>.</summary>
    public static Color RewardInk { get; } = Named("rewardInk");

    /// <summary>Texts on <see cref="RewardGradient"/>.</summary>
    public static Color OnReward { get; } = Named("onReward");

    public static Color Done { get; } = Named("done");

    public static Color DoneSoft { get; } = Named("doneSoft");

    /// <summary>Texts on <see cref="DoneSoft"/>, and on a card.</summary>
    public static Color DoneInk { get; } = Named("doneInk");

    /// <summary>Notification dots, and what cannot be undone.</summary>
    public static Color Danger { get; } = Named("danger");

    /// <summary>The soft shadow under cards and buttons.</summary>
    public static Color Shadow { get; } = Named("shadow");

    /// <summary>What darkens the screen behind a dialog.</summary>
    public static Color Shade { get; } = Named("shade");

    /// <summary>Shows everything in the colours of that look.</summary>
    internal static void Show(EnvironmentFile look) =>
        Swatch.Fill([.. s_swatches.Select(entry => (entry.Value, look.ColorOf(entry.Key)))]);

    private static Color Named(string name) => new(s_swatches[name] = new Swatch(EnvironmentFile.Packaged.ColorOf(name)));
}
