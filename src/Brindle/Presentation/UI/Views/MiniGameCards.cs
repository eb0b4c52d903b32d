/*
 * Joins the mini game cards of a screen to its presenter and switches between cards, loader and
 * retry part. The screen hands over parts it has built; Bind then connects the taps, and Show
 * picks the part that fits the state.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The cards of the small games, and what stands in their place while there are none.</summary>
internal sealed class MiniGameCards
{
    public required SceneObject Content { get; init; }

    public required SceneObject Loader { get; init; }

    public required (SceneObject Part, AbstractButton Retry) NotLoaded { get; init; }

    public required MiniGameShopCardView FreeChips { get; init; }

    public required MiniGameShopCardView AdGame { get; init; }

    /// <summary>Not every screen offers it.</summary>
    public MiniGameShopCardView? Jackpot { get; init; }

    /// <summary>Hands the player's taps on.</summary>
    public void Bind<TView>(IMiniGamesPresenter<TView> presenter)
        where TView : IMiniGamesView
    {
        NotLoaded.Retry.OnClickListener = _ => presenter.LoadData();
        FreeChips.OnClickListener = _ => presenter.OnFreeChipsCardClick();
        AdGame.OnClickListener = _ => presenter.OnAdGameCardClick();
        // Without a jackpot card there is nothing to connect, and the other cards work as usual.
        if (Jackpot is not null)
            Jackpot.OnClickListener = _ => presenter.OnJackpotCardClick();
    }

    public void Show(ContentState state)
    {
        // Each part is compared with a state of its own, so two never show at once.
        Loader.SetActive(state == ContentState.Loading);
        Content.SetActive(state == ContentState.Available);
        NotLoaded.Part.SetActive(state == ContentState.Empty);
    }
}
