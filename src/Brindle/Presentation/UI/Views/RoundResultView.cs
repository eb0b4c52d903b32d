/*
 * Builds a three-row table, with titles in the middle and a column of numbers at either side, and
 * later writes the numbers into it. Build makes the rows from top to bottom, and each Row hands
 * back its left and right label. These pairs are regrouped by column, so that each player gets one
 * collection of three labels. The numbers stay blank until SetValues is called on a player's
 * collection.
 */
using System.Globalization;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What a round brought both players: the pips in hand, the round's points and the total, side by side.</summary>
public class RoundResultView : View
{
    private const float RowHeight = 84;
    private const float TotalHeight = 118;
    private const float SideWidth = 240;

    /// <summary>
    /// 2 * 84 + 118 = 286. Build puts the rows at 0, 84 and 168, and the last one ends at 286, so a
    /// change to the rows there must be matched here.
    /// </summary>
    public const float Height = 2 * RowHeight + TotalHeight;

    public RoundValuesCollection LeftPlayer { get; private set; } = null!;

    public RoundValuesCollection RightPlayer { get; private set; } = null!;

    /// <summary>Fills its parent from its upper edge.</summary>
    public static T Build<T>(SceneObject parent) where T : RoundResultView, new()
    {
        var item = new SceneObject("RoundResult", parent);
        item.Transform.Top(Height);
        var (leftHand, rightHand) = Row(item, StringId.TableInHandTitle, 0, RowHeight, Kit.FontSize.Button, Palette.Ink);
        var (leftRound, rightRound) = Row(item, StringId.TableRoundTitle, RowHeight, RowHeight, Kit.FontSize.Button, Palette.Ink);
        var (leftTotal, rightTotal) = Row(item, StringId.TableTotalTitle, 2 * RowHeight, TotalHeight, Kit.FontSize.Score, Palette.Primary);
        return item.Add<T>(view =>
        {
            view.LeftPlayer = new(leftHand, leftRound, leftTotal);
            view.RightPlayer = new(rightHand, rightRound, rightTotal);
        });
    }

    private static (TextLabel Left, TextLabel Right) Row(SceneObject item, KitText title, float top, float height, float size, Color ownColor)
    {
        var row = new SceneObject("Row", item);
        row.Transform.Top(height, top);
        // The line lies on a row's upper edge, so the first row, at 0, goes without one.
        if (top > 0)
            Kit.Surface(row, Palette.Line, 0, "Line").Transform.Top(3);
        // Leaves 240 free on both sides, just the width of the value columns, so the title and the
        // numbers don't share room.
        Kit.Text(row, title, Kit.FontSize.Body, color: Palette.MutedInk).Transform.Fill(SideWidth, 0, SideWidth);
        return (Value(row, 0, size, ownColor), Value(row, 1, size, Palette.Ink));
    }

    /// <summary>
    /// The side is both anchor and pivot: 0 holds the label to the row's left edge, 1 to its right
    /// edge. The anchors span the row from bottom to top, hence a height of 0 in SizeDelta.
    /// </summary>
    private static TextLabel Value(SceneObject row, float side, float size, Color color)
    {
        var value = Kit.Text(row, string.Empty, size, FontFace.Bold, color);
        value.Transform.AnchorMin = new(side, 0);
        value.Transform.AnchorMax = new(side, 1);
        value.Transform.Pivot = new(side, 0.5f);
        value.Transform.SizeDelta = new(SideWidth, 0);
        return value;
    }

    /// <summary>One player's side.</summary>
    public sealed class RoundValuesCollection(TextLabel onHand, TextLabel roundScore, TextLabel totalScore)
    {
        public TextLabel OnHand => onHand;

        public TextLabel RoundScore => roundScore;

        public TextLabel TotalScore => totalScore;

        public void SetValues(int onHandPoints, int roundPoints, int totalPoints)
        {
            onHand.Text = onHandPoints.ToString(CultureInfo.InvariantCulture);
            // Only a gain needs its sign added: 15 becomes "+15", 0 stays "0", and -5 brings its
            // own minus.
            roundScore.Text = (roundPoints >= 1 ? "+" : string.Empty) + roundPoints.ToString(CultureInfo.InvariantCulture);
            totalScore.Text = totalPoints.ToString(CultureInfo.InvariantCulture);
        }
    }
}
