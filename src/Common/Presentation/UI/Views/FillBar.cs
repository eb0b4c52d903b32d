using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A thin bar that shows a share of a whole.</summary>
public class FillBar : Component
{
    public Transform Fill { get; set; } = null!;

    /// <summary>0 to 1. Anything above 0 shows at least a dot.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    protected override void OnRectChanged() => Show();

    private void Show()
    {
        Fill.Object.SetActive(Value > 0);
        Fill.Width = Math.Max(Transform.Width * Value, Transform.Height);
    }
}
