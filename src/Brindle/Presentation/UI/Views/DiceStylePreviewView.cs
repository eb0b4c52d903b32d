/*
 * Previews a tile style on two small tiles leaning apart. Build creates them once with fixed
 * values, and SetStylePreview then only changes their style.
 */
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A style of the tiles, on two of them.</summary>
public sealed class DiceStylePreviewView : StylePreviewView
{
    private const float Scale = 0.44f;
    private const float Tilt = 9;
    private const float Step = 52;

    /// <summary>
    /// Empty until Build fills it, so the loop in SetStylePreview has nothing to do before then.
    /// </summary>
    private DiceView[] _dices = [];

    public static DiceStylePreviewView Build(SceneObject parent) => Build<DiceStylePreviewView>(parent, static (sample, view) =>
        view._dices = [Dice(sample, 5, 3, isLeft: true), Dice(sample, 6, 1, isLeft: false)]);

    public override void SetStylePreview(string styleId)
    {
        foreach (var dice in _dices)
            dice.SetStyle(StyleGroupId.DiceView, styleId);
    }

    private static DiceView Dice(SceneObject sample, int sideA, int sideB, bool isLeft)
    {
        // Position, scale and tilt go on a holder, which leaves the tile's own transform to
        // DiceView.
        var holder = new SceneObject("Tile", sample);
        var side = isLeft ? -1 : 1;
        // The sign mirrors the pair: the left tile gets x = -52, y = 6 and a turn of 9 degrees,
        // the right one x = 52, y = -6 and -9 degrees.
        holder.Transform.Center(DiceView.Width, DiceView.Height, side * Step, side * -6);
        holder.Transform.LocalScale = new(Scale, Scale, 1);
        holder.Transform.LocalEulerAngles = new(0, 0, -side * Tilt);
        var dice = DiceView.Build(holder);
        dice.SetDice(sideA, sideB);
        return dice;
    }
}
