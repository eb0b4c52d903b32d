using System.Text.Json;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Common.Tests.Presentation.Table;

namespace Kestrova.OnlineGame;

/// <summary>A new player who looks for an opponent and plays whatever fits. His window is not shown, and his time runs faster.</summary>
internal static class Client
{
    public const string Ready = "Ready";
    public const string Ended = "Ended ";

    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    public static void Play()
    {
        using var game = new RunningBrindle();
        game.Ads.HasAds = false;
        game.UntilHome().UntilServed(static () => Chips > 0).Host.Run(1);
        var chips = Chips;
        Console.WriteLine(Ready);
        Console.ReadLine();

        game.Host.Tap(game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>().First());
        game.UntilServed(() => game.Top == GameScene.Endpoint).UntilOpen(GameScene.Endpoint);
        var result = PlayToTheEnd(game);
        // The price was paid at the start, so whoever has more than before has been paid the prize.
        if (result.IsMainPlayerWins)
            ReportUntilPaid(game, () => Chips > chips);
        else
            game.UntilServed(() => Chips < chips);

        if (game.Faults.Count > 0)
            throw new InvalidOperationException(string.Join('\n', game.Faults));
        Console.WriteLine(Ended + JsonSerializer.Serialize(new Ending(
            ClientData.PlayerId,
            result.OpponentPlayer.Id,
            result.IsMainPlayerWins,
            Chips - chips,
            result.GameDuration.TotalSeconds,
            [.. result.Result.ResultState.RoundResults.Select(static round =>
                $"{round.WinnerId}: {string.Join(", ", round.PlayerTotalScore.OrderBy(static score => score.OwnerId, StringComparer.Ordinal).Select(static score => score.Score))}")])));
    }

    /// <summary>A game played this fast is believed only when as much time has passed as players need, and reported again until then.</summary>
    private static void ReportUntilPaid(RunningBrindle game, Func<bool> isPaid)
    {
        var report = Task.CompletedTask;
        var next = 0L;
        while (!isPaid())
        {
            if (report.IsCompleted && Environment.TickCount64 >= next)
            {
                report = Report();
                next = Environment.TickCount64 + 2000;
            }

            game.Host.Step();
            Thread.Sleep(5);
        }
    }

    private static async Task Report()
    {
        if (await UnsentResults.Send())
            new BalanceRepository().RefreshPlayerBalance();
    }

    private static GameResultViewModel PlayToTheEnd(RunningBrindle game)
    {
        var table = new TableGame(game);
        while (game.Top != GameResultScene.Endpoint)
        {
            table.Go();
            Thread.Sleep(20); // the opponent's moves come in real time, and his patience must not run out
        }

        game.UntilOpen(GameResultScene.Endpoint);
        return SceneArgs<GameResultViewModel>.Read(game.Scene<GameResultScene>().Args)!;
    }
}
