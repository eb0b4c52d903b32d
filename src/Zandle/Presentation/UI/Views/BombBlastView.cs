using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The wave that goes out from a bomb over the digits around it.</summary>
public sealed class BombBlastView : ZandleView
{
    private const float Seconds = 0.45f;
    private const float Reach = 3.4f;

    private Panel _wave = null!;

    /// <summary>Goes over the board.</summary>
    public static BombBlastView Build(SceneObject parent)
    {
        var wave = new SceneObject("Blast", parent);
        wave.Transform.Center(0, 0);
        var panel = wave.Add<Panel>(static panel => panel.CatchesPointer = false);
        return wave.Add<BombBlastView>(view => view._wave = panel);
    }

    /// <param name="cellSize">How far it is from one digit to the next.</param>
    public Routine Play(Vector3 center, float cellSize) => StartContinuesAction(Seconds, 0, progress =>
    {
        var left = 1 - progress;
        _wave.Transform.Size = new(cellSize * Reach * progress.InterpolateDecelerate(1.5f));
        _wave.Transform.WorldPosition = center;
        (_wave.CornerRadius, _wave.BorderWidth) = (_wave.Transform.Width / 2, 4 + 14 * left);
        (_wave.Color, _wave.BorderColor) = (Palette.Reward.WithAlpha(0.4f * left), Palette.Reward.WithAlpha(0.9f * left));
    });
}
