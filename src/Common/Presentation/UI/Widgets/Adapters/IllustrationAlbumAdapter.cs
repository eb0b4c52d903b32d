/*
 * Wraps a page made from the template in a holder, whose Bind then copies an illustration's view
 * model into that page; the adapter keeps no state of its own between binds.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills an album with illustrations.</summary>
public sealed class IllustrationAlbumAdapter(Template<IllustrationAlbumPage> template)
    : RecyclerViewAdapter<IllustrationAlbumPageViewHolder, IllustrationViewModel>
{
    protected override IllustrationAlbumPageViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

    protected override void OnBindViewHolder(IllustrationAlbumPageViewHolder view, int index, IllustrationViewModel data) => view.Bind(data);
}
