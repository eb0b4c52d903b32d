using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Games;
using Kestrova.Brindle.Server.Storage;
using Kestrova.Engine;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>Notes how the games of strangers ended, for when their players report them.</summary>
internal sealed class RoomResults(Database database)
{
    /// <summary>Who reports the game after this was called finds the outcome: the database does one thing after the other.</summary>
    public void Note(string room, IReadOnlyList<(string Player, GameOutcome Outcome)> outcomes) => Run(call =>
    {
        foreach (var (player, outcome) in outcomes)
            PaidGames.SetOutcome(call, player, room, outcome);
    });

    /// <summary>The player may have seen another end.</summary>
    public void Withdraw(string room, string player) => Run(call => PaidGames.ForgetOutcome(call, player, room));

    private async void Run(Action<Call> change)
    {
        try
        {
            await database.Run(call =>
            {
                change(call);
                return true;
            });
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception);
        }
    }
}
