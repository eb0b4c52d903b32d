using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;

namespace Kestrova.Nimbal.Tests.Core.Cloud;

public class CloudCallsTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_answer_reaches_the_game_that_asked_and_never_the_next_one(bool hasEnded)
    {
        var answer = new TaskCompletionSource();
        var game = new HeadlessHost();
        var asked = answer.Task.OnMainThread();
        if (hasEnded)
        {
            game.Dispose();
            game = new HeadlessHost();
        }

        // A thread of its own: waiting for a pool's task may run it here, and what follows the answer then comes at some other time.
        var cloud = new Thread(answer.SetResult);
        cloud.Start();
        cloud.Join();
        game.Run(0.1f);

        Assert.Equal(!hasEnded, asked.IsCompletedSuccessfully);
        game.Dispose();
    }
}
