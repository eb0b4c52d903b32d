using Kestrova.Nimbal.Core.Cloud;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>Lets one push go after the other, and repeats what failed as soon as the cloud is back.</summary>
internal sealed class PushQueue
{
    private const int MaxRepetitions = 10;

    private Task _last = Task.CompletedTask;
    private bool _isRepeating;

    /// <param name="push">Answers a negative number when it failed; never throws.</param>
    public async Task<int> Run(Func<Task<int>> push)
    {
        var result = await RunInTurn(push);
        if (result < 0 && !_isRepeating)
            _ = Repeat(push);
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
    private async Task Repeat(Func<Task<int>> push)
    {
        _isRepeating = true;
        var pause = FirebaseContext.RepetitionPause;
        for (var i = 0; i < MaxRepetitions && FirebaseContext.IsAlive; i++, pause *= 2)
        {
            if (FirebaseContext.IsNetworkReachable)
                await Task.Delay(pause);
            await FirebaseContext.App.WhenReachable();
            if (await RunInTurn(push) >= 0)
                break;
        }

        _isRepeating = false;
    }
}
