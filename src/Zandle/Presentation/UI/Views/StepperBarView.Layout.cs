/*
 * Builds the step bar and each of its points. The bar is an even row that also serves as the
 * container for the points, which the view creates later from the point template. A point holds a
 * joining bar and three dots, one for each state; all are made here, and the point's view then
 * chooses which are active.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class StepperBarView
{
    /// <summary>A row that fills its parent, with the points spread evenly.</summary>
    public static StepperBarView Build(SceneObject parent)
    {
        var bar = new SceneObject("Steps", parent);
        bar.Add<RowLayout>(static row => row.Even = true);
        // Hands over the template and no points, so the bar is empty until SetStepsCount is
        // called.
        return bar.Add<StepperBarView>(view => (view._stepperBarPoint, view._pointsContainer) = (StepperBarPointView.Template, bar));
    }
}

public sealed partial class StepperBarPointView
{
    private const float Size = 44;
    private const float BarHeight = 8;

    public static Template<StepperBarPointView> Template { get; } = new(Build);

    private static StepperBarPointView Build(SceneObject parent)
    {
        var point = new SceneObject("Step", parent);
        var bar = new SceneObject("Bar", point);
        // From the middle of the point before to the edge of this one.
        (bar.Transform.AnchorMin, bar.Transform.AnchorMax) = (new(-0.5f, 0.5f), new(0.5f, 0.5f));
        // The anchors span one whole point's width, and the negative size takes a dot's width off
        // it: with points 120 wide side by side, the bar is 76 long, the gap between two full
        // dots.
        bar.Transform.SizeDelta = new(-Size, BarHeight);
        bar.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (Palette.Primary, BarHeight / 2, false));

        // Smaller than the other two, 26.4 against 44, so a step grows when it is reached.
        var idle = Dot("Default", Palette.Track, Size * 0.6f);
        var active = Dot("Active", Palette.PrimarySoft, Size);
        // Lies under the active dot and so comes and goes with it; the view needs no reference to
        // it. The check below does the same under the completed dot.
        var core = new SceneObject("Core", active);
        core.Transform.Center(Size * 0.6f, Size * 0.6f);
        core.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (Palette.Primary, Size, false));
        var completed = Dot("Completed", Palette.Primary, Size);
        var check = new SceneObject("Check", completed);
        check.Transform.Center(Size * 0.66f, Size * 0.66f);
        check.Add<Image>(static image => (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>("Images/Check"), Palette.OnColor, false));
        return point.Add<StepperBarPointView>(view =>
            (view._activeBarPart, view._defaultState, view._activeState, view._completedState) = (bar, idle, active, completed));

        SceneObject Dot(string name, Color color, float size)
        {
            var dot = new SceneObject(name, point);
            dot.Transform.Center(size, size);
            // Half the size as corner radius makes a circle.
            dot.Add<Panel>(panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (color, size / 2, false));
            return dot;
        }
    }
}
