/*
 * Opens the mini games and card dialogs and puts them into fixed states for pictures. Where a
 * state has to last, the presenter is detached first and the view's own setters are called
 * afterwards; in the other order the presenter could overwrite what was set. The loading and empty
 * offers keep their presenter. Results build on the choice of cards, which in turn builds on Open.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>The small games on offer, and the three cards. No server is there, so the dialogs are told what to show.</summary>
internal static class CardScreens
{
    public static void Offer(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenMiniGamesDialog(game.Scene<MainMenuScene>());
        game.UntilOpen(MiniGamesDialogScene.Endpoint).Host.Run(1);
        // From here on the presenter no longer drives the dialog, so the states set below stay for
        // the picture.
        game.Scene<MiniGamesDialogScene>().Presenter.DetachView();
        IMiniGamesView dialog = game.Scene<MiniGamesDialogScene>();
        // A date almost four hours ahead gives this game a wait to show. The default date of the
        // other two lies far in the past, so theirs is over.
        dialog.SetFreeChipsState(Game(MiniGameId.FreeChips, 150, WallClock.UtcNow + new TimeSpan(3, 58, 30)));
        dialog.SetJackpotGameState(Game(MiniGameId.Jackpot, 1000, default));
        dialog.SetAdGameState(Game(MiniGameId.AdGame, 500, default, tickets: 1));
        dialog.SetContentState(ContentState.Available);
    }

    public static void OfferLoading(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenMiniGamesDialog(game.Scene<MainMenuScene>());
        // Stops as soon as the dialog is open and sets no state, so it is seen as it looks before
        // an answer.
        game.UntilOpen(MiniGamesDialogScene.Endpoint);
    }

    public static void OfferNotLoaded(RunningBrindle game)
    {
        OfferLoading(game);
        ((IMiniGamesView)game.Scene<MiniGamesDialogScene>()).SetContentState(ContentState.Empty);
    }

    public static void Offline(RunningBrindle game) => Open(game).SetLostServerConnectionWarningVisible(true);

    public static void Waiting(RunningBrindle game)
    {
        var dialog = Open(game);
        dialog.SetLostServerConnectionWarningVisible(false);
        dialog.StartRoutine(dialog.SetWaitingAdState());
    }

    public static void Choice(RunningBrindle game)
    {
        var dialog = Open(game);
        dialog.StartRoutine(dialog.SetCardChoiceState());
    }

    public static void Result(RunningBrindle game, int picked)
    {
        Choice(game);
        // Gives the routine that lays out the choice time to play before the result routine starts
        // on the same cards.
        game.Host.Run(1.5f);
        var dialog = game.Scene<AdMiniGameDialogScene>();
        int[] prizes = [50, 500, 200];
        dialog.SetBalance(12_950);
        dialog.SetExtraPrize("Sprites/Ticket", 1);
        // The position in prizes becomes the card's index: picked 1 selects the card with 500,
        // picked 0 the one with 50. A number outside 0 to 2 would select none.
        dialog.StartRoutine(dialog.SetResultState(
            [.. prizes.Select((amount, index) => new AdGameCardViewModel { Index = index, IsSelected = index == picked, PrizeAmount = amount })]));
        game.Host.Run(1.5f);
    }

    private static AdMiniGameDialogScene Open(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenAdMiniGameDialog();
        game.UntilOpen(AdMiniGameDialogScene.Endpoint).Host.Run(1);
        var dialog = game.Scene<AdMiniGameDialogScene>();
        dialog.Presenter.DetachView(); // it would go on looking for the server
        dialog.SetAvatar("Avatars/fox");
        return dialog;
    }

    /// <summary>
    /// Chips form one prize, and each ticket a further prize of amount 1. So 500 chips with
    /// tickets: 1 give two entries, and with none the list holds chips alone.
    /// </summary>
    private static MiniGameViewModel Game(MiniGameId id, int amount, DateTime availableAt, int tickets = 0) => new()
    {
        Id = id,
        AvailableAt = availableAt,
        Prizes =
        [
            new() { Currency = CurrencyId.Chips, IconPath = "Sprites/Chip", Amount = amount },
            .. Enumerable.Repeat(new PrizeViewModel { Currency = CurrencyId.Tickets, IconPath = "Sprites/Ticket", Amount = 1 }, tickets),
        ],
    };
}
