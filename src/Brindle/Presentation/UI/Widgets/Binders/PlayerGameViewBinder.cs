/*
 * Copies a player's avatar, name and country onto his game panel; IsNone is not consulted here,
 * unlike in PlayerPreviewCardViewBinder, so the values are written as they come.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IPlayerGameViewBinder
{
    void Bind(PlayerGameView view, BrindlePlayerViewModel data);
}

/// <summary>Shows on a panel whose it is.</summary>
public sealed class PlayerGameViewBinder : IPlayerGameViewBinder
{
    public static IPlayerGameViewBinder Default => field ??= new PlayerGameViewBinder();

    public void Bind(PlayerGameView view, BrindlePlayerViewModel data)
    {
        view.SetAvatar(data.Avatar);
        view.SetPlayerName(data.Name);
        view.SetCountry(data.Country);
    }
}
