/*
 * Binds rows of pictures, gives each the id of the chosen one, and passes a click inside a row on
 * to OnClickListener.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Pictures to choose from, with a mark on the chosen one.</summary>
public sealed class ResourcesAdapter(Template<ResourcesRowItemView> viewRef) : RecyclerViewAdapter<ResourcesRowViewHolder, ResourcesRowItemViewModel>
{
    private string _selected = "";

    public Action<ResourceViewModel>? OnClickListener { get; set; }

    public void SetSelected(string id)
    {
        _selected = id;
        // A row learns the chosen id only in OnBindViewHolder, so without this call the rows on
        // screen would keep the old mark.
        NotifyDataSetChagned();
    }

    protected override ResourcesRowViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(viewRef, parent));

    protected override void OnBindViewHolder(ResourcesRowViewHolder view, int index, ResourcesRowItemViewModel data)
    {
        // The lambda looks up OnClickListener at the click, so a listener set after binding is
        // still reached.
        view.OnClickListener = resource => OnClickListener?.Invoke(resource);
        view.Bind(data, _selected);
    }
}
