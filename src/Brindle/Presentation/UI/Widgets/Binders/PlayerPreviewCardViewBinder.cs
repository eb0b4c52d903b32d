/*
 * Switches a card between empty and taken, and for a real player fills in name, avatar, country
 * and styles.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IPlayerPreviewCardViewBinder
{
    void Bind(PlayerPreviewCardView view, BrindlePlayerViewModel data);
}

/// <summary>Shows on a card whose it is. A style that a player does not name stays as it was.</summary>
public sealed class PlayerPreviewCardViewBinder : IPlayerPreviewCardViewBinder
{
    public static IPlayerPreviewCardViewBinder Default => field ??= new PlayerPreviewCardViewBinder();

    public void Bind(PlayerPreviewCardView view, BrindlePlayerViewModel data)
    {
        // These three calls stand before the return because they must run both ways: they clear a
        // card whose player has left and restore it when one comes.
        view.SetEmpty(data.IsNone);
        view.SetDicesStyleVisible(!data.IsNone);
        view.SetApplicationStyleVisible(!data.IsNone);
        if (data.IsNone)
            return;

        view.SetName(data.Name);
        view.SetAvatar(data.Avatar);
        view.SetCountry(data.Country);
        // An empty string means that no style is named. Length is read directly, so the model must
        // hold a string and not null.
        if (data.DicesStyle.Length > 0)
            view.SetDiceStyle(data.DicesStyle);
        if (data.ApplicationStyle.Length > 0)
            view.SetApplicationStyle(data.ApplicationStyle);
    }
}
