/*
 * Writes a score as one rich text, with zeros in the placeholder colour before the real digits.
 * The width comes from PlaceholderLength, which SetScore derives from MaxScore if it is still 0.
 * SetPlaceholderColor writes the current score again, so the new colour shows at once.
 */
using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A score with faint zeros in front, so that it never changes its width.</summary>
public class ScoreTextView : View
{
    public TextLabel Target { get; set; } = null!;

    public Color PlaceholderColor { get; set; }

    public int MaxScore { get; set; }

    /// <summary>Digits of the widest score.</summary>
    public int PlaceholderLength { get; set; }

    public int CurrentScore { get; private set; }

    public void SetMaxScore(int maxScore) => PlaceholderLength = Digits(maxScore).Length;

    public void SetScore(int score)
    {
        if (PlaceholderLength == 0 && MaxScore > 0)
            SetMaxScore(MaxScore);
        // A score below 1 has no digits of its own, so only faint zeros show.
        var digits = score >= 1 ? Digits(score) : "";
        CurrentScore = score;
        Target.RichText = true;
        // With a length of 3, a score of 42 gives one faint 0 and then 42; for 1234 the count of
        // -1 is raised to 0, as a string cannot have a negative length.
        Target.Text = $"<color=#{PlaceholderColor.ToHex()}>{new string('0', Math.Max(PlaceholderLength - digits.Length, 0))}</color>{digits}";
    }

    public void SetPlaceholderColor(Color color)
    {
        PlaceholderColor = color;
        SetScore(CurrentScore);
    }

    private static string Digits(int score) => score.ToString(CultureInfo.InvariantCulture);
}
