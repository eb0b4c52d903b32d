using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Scenes;
using CurrencyId = Kestrova.Core.Cloud.Data.Constants.CurrencyId;

namespace Kestrova.Gallery;

/// <summary>The jackpot. No server is there, so the screen is told what its presenter would say.</summary>
internal static class JackpotScreens
{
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
        game.Host.Run(1.5f);
        var scene = game.Scene<JackpotScene>();
        scene.StartRoutine(scene.Play());
        scene.StartRoutine(scene.DropToken(3));
    }

    public static void Usual(RunningBrindle game) => Won(game, 5);

    public static void Jackpot(RunningBrindle game) => Won(game, 3);

    public static void Offline(RunningBrindle game)
    {
        Open(game);
        game.Host.Run(1);
    }

    private static void Won(RunningBrindle game, int slot)
    {
        Ready(game);
        game.Host.Run(1.5f);
        var scene = game.Scene<JackpotScene>();
        var result = new JackpotPrizeViewModel { Index = slot, Amount = s_prizes[slot], IsJackpot = slot == 3, IsSelected = true };
        scene.SetChipsBalance(12_450 + result.Amount);
        scene.StartRoutine(scene.SetCompletedState(result));
        scene.StartRoutine(scene.SetResultState(result));
    }

    private static JackpotScene Open(RunningBrindle game)
    {
        game.UntilHome();
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.Currency.InsertCurrencies([CurrencyId.Chips, CurrencyId.Tickets]);
        CommonDatabase.Balance.InsertPlayerBalance(new PlayerBalanceEntry(ClientData.PlayerId, CurrencyId.Chips, 12_450));
        CommonDatabase.Balance.InsertPlayerBalance(new PlayerBalanceEntry(ClientData.PlayerId, CurrencyId.Tickets, 6));
        SceneManager.Instance.OpenScene(OpenSceneParams.CreateParams(JackpotScene.Endpoint).Create());
        game.UntilOpen(JackpotScene.Endpoint);
        game.Host.Run(1);
        return game.Scene<JackpotScene>();
    }
}
