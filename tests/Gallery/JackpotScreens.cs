/*
 * Opens the jackpot scene in a running game and puts it by hand into one of its states: ready,
 * token falling, won or offline. Each screen starts in Open, which takes the presenter off the
 * scene and sets avatar and balances. Ready adds the prizes and the price, and Falling and Won
 * build on Ready. Routines are only started here, so the host must run on before a state can be
 * seen.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Gallery;

/// <summary>The jackpot. No server is there, so the screen is told what its presenter would say.</summary>
internal static class JackpotScreens
{
    /// <summary>
    /// The index is the slot, 0 to 6. Ready and Won take slot 3 for the jackpot, so the 1000 can't
    /// move without changing both.
    /// </summary>
    private static readonly int[] s_prizes = [20, 50, 100, 1000, 100, 50, 20];

    public static void Ready(RunningBrindle game)
    {
        var scene = Open(game);
        scene.SetPrizes([.. s_prizes.Select(static (amount, index) => new JackpotPrizeViewModel { Index = index, Amount = amount, IsJackpot = index == 3 })]);
        scene.SetGamePrice(2);
        scene.StartRoutine(scene.SetReadyState());
    }

    public static void Falling(RunningBrindle game)
    {
        Ready(game);
        // Lets the ready routine play for 1.5 seconds before the next ones start on the same
        // scene.
        game.Host.Run(1.5f);
        var scene = game.Scene<JackpotScene>();
        scene.StartRoutine(scene.Play());
        scene.StartRoutine(scene.DropToken(3));
    }

    public static void Usual(RunningBrindle game) => Won(game, 5);

    public static void Jackpot(RunningBrindle game) => Won(game, 3);

    public static void Offline(RunningBrindle game)
    {
        var scene = Open(game);
        scene.SetLostServerConnectionWarningVisible(true);
        scene.StartRoutine(scene.SetInitializationState());
    }

    private static void Won(RunningBrindle game, int slot)
    {
        Ready(game);
        game.Host.Run(1.5f);
        var scene = game.Scene<JackpotScene>();
        var result = new JackpotPrizeViewModel { Index = slot, Amount = s_prizes[slot], IsJackpot = slot == 3, IsSelected = true };
        // The balance already holds the prize: slot 5 gives 12,450 + 50 = 12,500, slot 3 gives
        // 13,450.
        scene.SetChipsBalance(12_450 + result.Amount);
        scene.StartRoutine(scene.SetCompletedState(result));
        scene.StartRoutine(scene.SetResultState(result));
    }

    private static JackpotScene Open(RunningBrindle game)
    {
        game.UntilHome();
        BrindleNavigator.Instance.OpenJackpot();
        game.UntilOpen(JackpotScene.Endpoint);
        var scene = game.Scene<JackpotScene>();
        // Comes before the setters, so that the presenter can't replace their values.
        scene.Presenter.DetachView();
        scene.SetAvatar(AvatarImagePathMapper.Default.Map("fox"));
        scene.SetTicketsBalance(6);
        scene.SetChipsBalance(12_450);
        return scene;
    }
}
