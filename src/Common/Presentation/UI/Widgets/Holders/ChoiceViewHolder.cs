/*
 * Fills the button from a choice and marks it if the ids match; each Bind replaces the click
 * handler, so a reused row reports the choice that it shows now.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A row that shows one of the choices.</summary>
public sealed class ChoiceViewHolder(AbstractButton item) : ViewHolder(item)
{
    public Action<ChoiceViewModel>? OnClickListener { get; set; }

    public void Bind(ChoiceViewModel data, int markedId)
    {
        item.OnClickListener = _ => OnClickListener?.Invoke(data);
        item.SetText(data.Name);
        item.SetSelected(data.Id == markedId);
    }
}
