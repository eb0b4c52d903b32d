/*
 * Sets its object's size from the measured size of the content, separately for width and height.
 * The layout calls the two interface methods, which lead to Fit with axis 0 for width and 1 for
 * height. Changing a mode or enabling the component asks for a new layout run through SetDirty.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Makes its object as large as its content, up to a largest size.</summary>
public class PelluxContentSizeFitter : Component, ILayoutController
{
    private FitMode _horizontalFit;
    private FitMode _verticalFit;

    public enum FitMode
    {
        Unconstrained = 0,
        MinSize = 1,
        PreferredSize = 2,
    }

    /// <summary>Bounds the preferred size; the smallest size is never cut.</summary>
    public Vector2 MaxSize { get; set; }

    public FitMode horizontalFit { get => _horizontalFit; set => SetFit(ref _horizontalFit, value); }

    public FitMode verticalFit { get => _verticalFit; set => SetFit(ref _verticalFit, value); }

    public Transform rectTransform => Transform;

    public void SetLayoutHorizontal() => Fit(0, _horizontalFit);

    public void SetLayoutVertical() => Fit(1, _verticalFit);

    void ILayoutController.LayOutHorizontally() => SetLayoutHorizontal();

    void ILayoutController.LayOutVertically() => SetLayoutVertical();

    /// <summary>Has the layout run again.</summary>
    public void SetDirty()
    {
        if (IsActiveAndEnabled)
            LayoutSizes.Invalidate();
    }

    protected override void OnEnabled() => SetDirty();

    private void SetFit(ref FitMode fit, FitMode value)
    {
        // A mode set before the component has an object asks for nothing here; OnEnabled does so
        // later.
        if (PelluxUIUtility.SetStruct(ref fit, value) && Object is not null)
            SetDirty();
    }

    private void Fit(int axis, FitMode fit)
    {
        if (fit == FitMode.Unconstrained)
            return;
        var (anchor, size) = (Transform.AnchorMax, Transform.SizeDelta);
        // Brings both anchors together on this axis, so that SizeDelta is the size itself and not
        // a difference from the parent's.
        anchor[axis] = Transform.AnchorMin[axis];
        // With a largest size of 200, a preferred 300 becomes 200, while a smallest size of 250
        // stays 250. MaxSize starts at zero, so it must be set before PreferredSize gives any
        // extent.
        size[axis] = fit == FitMode.MinSize
            ? LayoutSizes.Min(Object)[axis]
            : Math.Min(LayoutSizes.Preferred(Object)[axis], MaxSize[axis]);
        (Transform.AnchorMax, Transform.SizeDelta) = (anchor, size);
    }
}
