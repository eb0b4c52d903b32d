/*
 * Copies an illustration's view model into its page, setting all four parts on each bind so that a
 * reused page keeps nothing of the illustration before.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A page that shows one of the illustrations.</summary>
public sealed class IllustrationAlbumPageViewHolder(IllustrationAlbumPage page) : ViewHolder(page)
{
    public void Bind(IllustrationViewModel data)
    {
        page.SetIllustrations(data.IllustrationPath);
        page.SetDescription(data.Description);
        page.SetFullWidth(data.FullWidth);
        page.SetTimerLabel(data.TimerLabel);
    }
}
