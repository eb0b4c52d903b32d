/*
 * Binds the upper and lower picture of a row to a resource each. The resource is kept as the
 * picture's tag, from which the shared click handler learns what was tapped.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>Shows two choices, and tells which of them was tapped.</summary>
public sealed class ResourcesRowViewHolder(ResourcesRowItemView itemView) : ViewHolder(itemView)
{
    public Action<ResourceViewModel>? OnClickListener { get; set; }

    public void Bind(ResourcesRowItemViewModel row, string selected)
    {
        Bind(itemView.Top, row.Top, selected);
        Bind(itemView.Bottom, row.Bottom, selected);
    }

    private void Bind(SelectablePictureView view, ResourceViewModel? resource, string selected)
    {
        // A missing resource and one without an Id are treated alike: the slot is hidden.
        var isShown = !string.IsNullOrEmpty(resource?.Id);
        view.Object.SetActive(isShown);
        // Tag and handler are cleared for a hidden slot, or a reused row would keep its former
        // resource.
        view.ViewTag = isShown ? resource : null;
        view.OnClickListener = isShown ? OnClick : null;
        if (!isShown)
            return;

        view.SetImage(resource!.Path);
        view.SetSelected(resource.Id == selected);
    }

    private void OnClick(AbstractButton button)
    {
        if (button.GetViewTag<ResourceViewModel>() is { } resource)
            OnClickListener?.Invoke(resource);
    }
}
