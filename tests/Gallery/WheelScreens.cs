/*
 * Shows the wheel of multipliers before, during and after a spin. Open brings up the scene and
 * detaches its presenter, so what follows is decided by the calls made here. Free lays out the
 * full wheel with no prize won; the other states build on it, either by starting a spin or through
 * Win, which shows the wheel again with a winner. The buttons are added last, to suit each state.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Gallery;

/// <summary>The wheel of multipliers in its states. What it wins is told to it here.</summary>
internal static class WheelScreens
{
    private static readonly float[] s_multipliers = [1.3f, 1.1f, 3, 1.5f, 2.6f, 1.2f, 2.2f, 1.4f, 2, 1.7f];

    public static void Free(RunningBrindle game)
    {
        Open(game);
        var scene = game.Scene<GameScoreMultiplierScene>();
        scene.ShowBtnClose();
        scene.ShowBtnFreeSpin();
        // No multiplier is 0, so no prize becomes active and Show falls back to None.
        Show(scene, s_multipliers, won: 0);
    }

    public static void Spinning(RunningBrindle game)
    {
        Free(game);
        game.Host.Run(1);
        // A single step starts the spin and leaves it under way; nothing here carries it to its
        // end.
        game.Scene<GameScoreMultiplierScene>().StartRouletteSpin().MoveNext();
    }

    public static void Paid(RunningBrindle game)
    {
        var scene = Win(game, 1.5f);
        scene.ShowBtnSkip();
        scene.ShowBtnPaidSpin();
    }

    public static void Ad(RunningBrindle game)
    {
        var scene = Win(game, 2.2f);
        scene.ShowBtnSkip();
        scene.ShowBtnAdSpin();
    }

    public static void WaitingForAd(RunningBrindle game)
    {
        Ad(game);
        game.Scene<GameScoreMultiplierScene>().SetAdLoaderVisible(true);
    }

    public static void BigWin(RunningBrindle game) => Win(game, 3).ShowBtnStartGame();

    private static void Open(RunningBrindle game)
    {
        BrindleScreens.OpenHome(game, chips: 12_450);
        BrindleNavigator.Instance.OpenGameScoreMultiplierScene(new(BrindleGameId.AllFives, "", "", "", 100));
        game.UntilOpen(GameScoreMultiplierScene.Endpoint).Host.Run(1);
        game.Scene<GameScoreMultiplierScene>().Presenter.DetachView();
    }

    private static GameScoreMultiplierScene Win(RunningBrindle game, float won)
    {
        Free(game);
        game.Host.Run(1);
        var scene = game.Scene<GameScoreMultiplierScene>();
        // Sorted from the largest down, so the multipliers closest below the win are removed
        // first.
        var smaller = s_multipliers.Where(multiplier => multiplier < won).OrderDescending().ToList();
        // Rounds down to an even number, so an even number of the 10 prizes is left. A win of 2.2
        // has 7 smaller ones and loses 6, keeping 1.1; a win of 1.5 loses all 4. A win of 3 keeps
        // the full wheel.
        var removed = won == 3 ? [] : smaller.Take(smaller.Count / 2 * 2);
        Show(scene, [.. s_multipliers.Except(removed)], won);
        game.Host.Run(3);
        return scene;
    }

    private static void Show(GameScoreMultiplierScene scene, float[] multipliers, float won)
    {
        // The winner is found by exact comparison, so won must be written as the same value that
        // stands in the list. The number given to each prize is ten times its multiplier, 15 for
        // 1.5.
        List<RoulettePrizeViewModel> prizes = [.. multipliers.Select(multiplier => new RoulettePrizeViewModel((int)(multiplier * 10))
        {
            Multiplier = multiplier,
            IsActive = multiplier == won,
        })];
        scene.ShowRouletteInfo(new() { Prizes = prizes, ActivePrize = prizes.Find(static prize => prize.IsActive) ?? RoulettePrizeViewModel.None });
    }
}
