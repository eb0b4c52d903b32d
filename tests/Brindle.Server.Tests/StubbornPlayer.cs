/*
 * Plays against a server that may vanish at any moment and checks afterwards that each request
 * counted exactly once. PlayUntil pays for two games, then gives up games and buys tickets until
 * told to end, counting only what was answered. CheckTheBooks wins the two paid games and compares
 * wallet and statistics with those counts. Both send everything through Insist, which repeats a
 * request under one name and signs in anew after a broken connection.
 */
using System.Diagnostics;
using Kestrova.Common.Data.Cloud;

namespace Kestrova.Brindle.Server.Tests;

/// <summary>Plays and buys, sends each request again until it is answered, and keeps books of his own.</summary>
internal sealed class StubbornPlayer
{
    private const int Score = 10;
    private const int PaidGames = 2;
    /// <summary>
    /// At 350 chips each, 200 purchases cost 70,000, which leaves enough of the first 100,000 for
    /// the games.
    /// </summary>
    private const int MostPurchases = 200;
    private const int FirstChips = 100_000;

    /// <summary>
    /// The paid games are reported with 10 seconds each, so 21 real seconds must lie between
    /// payment and results.
    /// </summary>
    private static readonly TimeSpan s_shortestTime = TimeSpan.FromSeconds((10 * PaidGames) + 1);

    private readonly string _device = Guid.NewGuid().ToString();
    private Player? _player;
    private readonly List<string> _paidGames = [];
    private readonly Stopwatch _paid = new();
    private int _givenUp;
    private int _purchases;

    /// <summary>How often an answer did not come.</summary>
    public int Interruptions { get; private set; }

    public static async Task<Uri> FindServer()
    {
        // 3000 tries 10 ms apart make at least 30 seconds before giving up.
        for (var tries = 0; tries < 3000; tries++)
        {
            if (ServerPlace.Find() is { } place)
                return new($"http://127.0.0.1:{place.Port}");
            await Task.Delay(10);
        }

        throw new TimeoutException("No server came back.");
    }

    public async Task PlayUntil(CancellationToken end)
    {
        for (var game = 0; game < PaidGames; game++)
            _paidGames.Add(await Insist((player, request) => player.Spend(100, request)));
        _paid.Start();

        while (!end.IsCancellationRequested)
        {
            await Insist((player, request) => player.Spend(1, request));
            await Insist((player, request) => player.SendResult(isWin: false, 0, request, rounds: 0, roundsWon: 0, seconds: 0));
            // Counted only after both requests were answered, so the books never run ahead of the
            // server.
            _givenUp++;
            if (_givenUp % 4 == 0 && _purchases < MostPurchases)
            {
                await Insist((player, request) => player.Buy("tickets-5", request: request));
                _purchases++;
            }
        }
    }

    /// <summary>Wins what he paid for while the server was being killed, then counts.</summary>
    public async Task CheckTheBooks()
    {
        if (s_shortestTime - _paid.Elapsed is var rest && rest > TimeSpan.Zero)
            await Task.Delay(rest);
        foreach (var game in _paidGames)
            await Insist((player, request) => player.SendResult(isWin: true, Score, request, rounds: 1, roundsWon: 1, seconds: 10, payment: game));

        await Insist(async (player, _) =>
        {
            // Each paid game costs 100 and returns 200, a gain of 100. After 8 games given up and
            // 2 purchases, 100,000 + 200 - 8 - 700 = 99,492 chips and 20 tickets must be left.
            Assert.Equal(FirstChips + (100 * PaidGames) - _givenUp - (350 * _purchases), await player.Chips());
            Assert.Equal(10 + (5 * _purchases), await player.Tickets());
            var all = (await player.Statistics())[0];
            Assert.Equal((_givenUp + PaidGames, PaidGames, PaidGames * Score), (all.GamesPlayed, all.GamesWon, all.TotalScore));
        });
    }

    /// <returns>The name of the request.</returns>
    private async Task<string> Insist(Func<Player, string, Task> act)
    {
        // Made once, outside the loop, so that the server can recognise a repeated request that it
        // had already carried out before it was killed.
        var request = Guid.NewGuid().ToString();
        while (true)
        {
            try
            {
                await act(_player ??= await SignIn(), request);
                return request;
            }
            catch (HttpRequestException exception) when (exception.StatusCode is null)
            {
                Interruptions++;
                // Makes the next try look for the server again and sign in. A refusal has a
                // status, is not caught here and fails the test.
                _player = null;
            }
        }
    }

    private async Task<Player> SignIn()
    {
        var player = new Player(await FindServer()) { Device = _device };
        await player.SignIn(FirstChips);
        return player;
    }
}
