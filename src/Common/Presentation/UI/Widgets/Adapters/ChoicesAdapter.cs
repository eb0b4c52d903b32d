/*
 * Binds each row to its choice and to the one marked id, and passes a row's click on to the
 * adapter's own listener.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a list with choices, one of which is marked.</summary>
public sealed class ChoicesAdapter(Template<AbstractButton> template) : RecyclerViewAdapter<ChoiceViewHolder, ChoiceViewModel>
{
    /// <summary>
    /// The start value marks nothing, as long as no choice has it for its id.
    /// </summary>
    private int _markedId = int.MinValue;

    public Action<ChoiceViewModel>? OnClickListener { get; set; }

    public void SetSelected(int id)
    {
        _markedId = id;
        NotifyDataSetChagned();
    }

    protected override ChoiceViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

    protected override void OnBindViewHolder(ChoiceViewHolder view, int index, ChoiceViewModel data)
    {
        view.Bind(data, _markedId);
        // Looks the adapter's listener up at the click, so one that is set after the bind is still
        // called.
        view.OnClickListener = choice => OnClickListener?.Invoke(choice);
    }
}
