/*
 * Shows a score as one rich text: a coloured run of zeros, then the digits. SetScore composes it
 * from the stored placeholder colour and length, so a new colour redraws through it, while a new
 * maximum shows at the next score.
 */
using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A score with pale zeros in front, so that it keeps its width.</summary>
public sealed class GameScoreView : View
{
    private const int DefaultMaxScore = 100;

    private TextLabel _target = null!;
    private Color _placeholderColor;
    private int _placeholderLength;

    public int CurrentScore { get; private set; }

    public static GameScoreView Build(SceneObject parent, float size)
    {
        var label = Kit.Text(parent, string.Empty, size, FontFace.Bold, align: HorizontalAlign.Right);
        label.RichText = true;
        return label.Object.Add<GameScoreView>(view => view._target = label);
    }

    /// <summary>Gives room for the digits of that score.</summary>
    public void SetMaxScore(int maxScore) => _placeholderLength = maxScore.ToString(CultureInfo.InvariantCulture).Length;

    public void SetScore(int score)
    {
        // Zero means that no maximum was set; 100 then gives room for three digits.
        if (_placeholderLength == 0)
            SetMaxScore(DefaultMaxScore);

        CurrentScore = score;
        // A score of zero or less has no digits of its own, so pale zeros fill the whole width.
        var digits = score >= 1 ? score.ToString(CultureInfo.InvariantCulture) : string.Empty;
        // With room for three digits, 45 gives one pale zero and then 45.
        _target.Text = $"<color=#{Hex(_placeholderColor)}>{GetPlaceholderString(_placeholderLength - digits.Length)}</color>{digits}";
    }

    public void SetPlaceholderColor(Color color)
    {
        _placeholderColor = color;
        SetScore(CurrentScore);
    }

    public void SetScoreColor(Color color) => _target.SetColor(color);

    /// <summary>
    /// A score longer than its room asks for a negative count, which becomes an empty string.
    /// </summary>
    public static string GetPlaceholderString(int length) => new('0', Math.Max(length, 0));

    private static string Hex(Color color) => string.Concat(new[] { color.R, color.G, color.B, color.A }
        .Select(static part => ((int)MathF.Round(part * 255)).ToString("X2", CultureInfo.InvariantCulture)));
}
