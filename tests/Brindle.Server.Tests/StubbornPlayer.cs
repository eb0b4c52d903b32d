using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Brindle.Server.Tests;

/// <summary>Plays and buys, sends each request again until it is answered, and keeps books of his own.</summary>
internal sealed class StubbornPlayer
{
    private const int Score = 10;

    private readonly string _device = Guid.NewGuid().ToString();
    private Player? _player;
    private int _games;
    private int _purchases;

    /// <summary>How often an answer did not come.</summary>
    public int Interruptions { get; private set; }

    public static async Task<Uri> FindServer()
    {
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
        while (!end.IsCancellationRequested)
        {
            await Insist((player, request) => player.Spend(100, request));
            await Insist((player, request) => player.SendResult(isWin: true, Score, request));
            _games++;
            if (_games % 4 == 0)
            {
                await Insist((player, request) => player.Buy("tickets-5", request: request));
                _purchases++;
            }
        }
    }

    public async Task CheckTheBooks()
    {
        await Insist(async (player, _) =>
        {
            Assert.Equal(1000 + (100 * _games) - (350 * _purchases), await player.Chips());
            Assert.Equal(10 + (5 * _purchases), await player.Tickets());
            var answer = await player.Call("users-getStats", new GetUserDataForm(null), CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserStatsResponse);
            Assert.Equal((_games, _games * Score), (answer.Result!.Stats![0].GamesWon, answer.Result.Stats[0].TotalScore));
        });
    }

    private async Task Insist(Func<Player, string, Task> act)
    {
        var request = Guid.NewGuid().ToString();
        while (true)
        {
            try
            {
                await act(_player ??= await SignIn(), request);
                return;
            }
            catch (HttpRequestException exception) when (exception.StatusCode is null)
            {
                Interruptions++;
                _player = null;
            }
        }
    }

    private async Task<Player> SignIn()
    {
        var player = new Player(await FindServer()) { Device = _device };
        await player.SignIn();
        return player;
    }
}
