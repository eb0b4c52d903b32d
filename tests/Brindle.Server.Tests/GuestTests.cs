/*
 * Checks when a Guest calls its cut-off callback: 150 answered sendings followed by 150 pending
 * ones must not trigger it, and 150 more pending ones must trigger it exactly once.
 */
using Kestrova.Brindle.Server.Rooms;

namespace Kestrova.Brindle.Server.Tests;

public sealed class GuestTests
{
    [Fact]
    public async Task Whoever_takes_nothing_in_is_cut_off_but_not_whoever_is_merely_slow()
    {
        var cuts = 0;
        var guest = new Guest(null!, () => cuts++, TimeProvider.System);

        // Away from the test's own context, so that what follows a sending has happened when it ends.
        await Task.Run(() =>
        {
            Tell(150).ForEach(static sending => sending.SetResult());
            Tell(150);
        });
        Assert.Equal(0, cuts);

        // Now 300 sendings are pending, so the limit must lie above 150 and at most at 300.
        Tell(150);
        Assert.Equal(1, cuts);

        List<TaskCompletionSource> Tell(int times)
        {
            List<TaskCompletionSource> sendings = [.. Enumerable.Range(0, times).Select(static _ => new TaskCompletionSource())];
            sendings.ForEach(sending => guest.Tell(_ => sending.Task));
            return sendings;
        }
    }
}
