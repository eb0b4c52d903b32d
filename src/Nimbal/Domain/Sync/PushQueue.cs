using Kestrova.Nimbal.Core.Cloud;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>Lets one push go after the other, and repeats what failed as soon as the cloud is back.</summary>
internal sealed class PushQueue
{
    private const int MaxRepetitions = 10;

    private readonly HashSet<object> _repeated = [];
    private Task _last = Task.CompletedTask;

    /// <param name="what">Tells the pushes of one player, or of one season, from those of another.</param>
    /// <param name="push">Answers a negative number when it failed; never throws.</param>
    public async Task<int> Run(object what, Func<Task<int>> push)
    {
        var result = await RunInTurn(push);
        if (result < 0 && _repeated.Add(what))
            Repeat(what, push).Forget();
        return result;
    }

    private Task<int> RunInTurn(Func<Task<int>> push)
    {
        var turn = RunAfter(_last, push);
        _last = turn;
        return turn;
    }

    private static async Task<int> RunAfter(Task last, Func<Task<int>> push)
    {
        await last;
        return await push();
    }

    /// <summary>Gives up after a while: the next start begins with what is still unsent.</summary>
    private async Task Repeat(object what, Func<Task<int>> push)
    {
        var pause = FirebaseContext.RepetitionPause;
        for (var i = 0; i < MaxRepetitions && FirebaseContext.IsAlive; i++, pause *= 2)
        {
            if (FirebaseContext.IsNetworkReachable)
                await Task.Delay(pause);
            await FirebaseContext.App.WhenReachable();
            if (await RunInTurn(push) >= 0)
                break;
        }

        _repeated.Remove(what);
    }
}
