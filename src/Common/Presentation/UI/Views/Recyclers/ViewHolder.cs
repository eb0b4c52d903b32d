using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>One view of a recycling list and the item that it shows at the moment.</summary>
public class ViewHolder(Component view, bool hasCanvas = false)
{
    public const int Unbound = -1;

    // A canvas hides a view without the layout that waking up its object would cost.
    private readonly Canvas? _canvas = hasCanvas ? view.Object.Get<Canvas>() : null;

    public Component View { get; } = view;

    public Transform Transform => View.Transform;

    public int AdapterPosition { get; set; } = Unbound;

    public bool IsActive => _canvas?.Enabled ?? View.Object.IsActive;

    public void SetActive(bool active)
    {
        if (_canvas is not null)
            _canvas.Enabled = active;
        else
            View.Object.SetActive(active);
    }
}
