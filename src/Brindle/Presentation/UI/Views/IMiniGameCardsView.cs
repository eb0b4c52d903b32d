/*
 * Gives a screen ready-made implementations of the mini game members, so that it need only supply
 * its cards. View models go through the shared binder to the matching card, while the fetching and
 * content states go straight to the cards.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A screen that shows the small games on <see cref="MiniGameCards"/>, which do the showing for it.</summary>
internal interface IMiniGameCardsView : IMiniGamesView
{
    MiniGameCards Cards { get; }

    /// <summary>
    /// As explicit implementations these are reached through the interface, not through a variable
    /// of the screen's own class.
    /// </summary>
    void IMiniGamesView.SetJackpotGameState(MiniGameViewModel? jackpotGame) => MiniGameShopCardViewBinder.Default.Bind(Cards.Jackpot!, jackpotGame);

    void IMiniGamesView.SetFreeChipsState(MiniGameViewModel? freeChips) => MiniGameShopCardViewBinder.Default.Bind(Cards.FreeChips, freeChips);

    void IMiniGamesView.SetAdGameState(MiniGameViewModel? adGame) => MiniGameShopCardViewBinder.Default.Bind(Cards.AdGame, adGame);

    void IMiniGamesView.SetFetchingFreeChips(bool fetching) => Cards.FreeChips.SetPlaying(fetching);

    void IMiniGamesView.SetContentState(ContentState contentState) => Cards.Show(contentState);
}
