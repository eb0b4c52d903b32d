/*
 * Builds a small label on a reward-coloured surface that puts a multiplier before a fixed
 * localized text. Build keeps the first of the two labels in the view, and SetMultiplayerValue
 * rewrites just that one.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What the score is multiplied with if the player wins.</summary>
public sealed class GameScoreMultiplierLabelView : View
{
    private TextLabel _multiplierValue = null!;

    public static GameScoreMultiplierLabelView Build(SceneObject parent)
    {
        var label = Kit.Surface(parent, Palette.RewardSoft, name: "OnWin").Object;
        Kit.FitWidth(label, 44, 80, 340, 18);
        label.Get<RowLayout>()!.Spacing = 8;
        // Shown until the first value comes, so the label reads as a multiplier of one and is not
        // blank.
        var value = Kit.Text(label, "x1", Kit.FontSize.Caption, FontFace.Bold, Palette.RewardInk);
        Kit.Text(label, StringId.TableOnWinTitle, Kit.FontSize.Caption, color: Palette.RewardInk);
        return label.Add<GameScoreMultiplierLabelView>(view => view._multiplierValue = value);
    }

    public void SetMultiplayerValue(float value) => _multiplierValue.Text = "x" + value.ToReadableFraction();
}
