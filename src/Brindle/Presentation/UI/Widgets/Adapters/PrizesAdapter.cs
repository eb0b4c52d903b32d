/*
 * Copies a prize's text and image path onto a view made from the template; both are overwritten at
 * each bind and the position plays no part.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Shows what a message brings.</summary>
public sealed class PrizesAdapter(Template<PrizeBigView> template, Transform container) : BaseListAdapter<PrizeBigView, ImageViewModel>(template, container)
{
    protected override void BindView(int position, PrizeBigView view, ImageViewModel data)
    {
        view.SetText(data.Text);
        view.SetImage(data.ImagePath);
    }
}
