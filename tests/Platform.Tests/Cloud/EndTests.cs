/*
 * Checks what becomes of cloud calls around the end of the host: a write already begun must last,
 * and a call made later must be refused.
 */
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Platform.Tests.Cloud;

public class EndTests
{
    [Fact]
    public async Task A_write_made_as_the_game_ends_is_kept_and_no_later_one_touches_the_files()
    {
        using var cloud = new SharedCloud();
        LocalCloud device;
        using (var host = new HeadlessHost())
        {
            device = await Finish(host, cloud.SignedIn());
            // Deliberately not awaited, so the host is disposed while the write may still be
            // running.
            _ = device.Documents.Write(device.Own("lightbulbs", new() { ["balance"] = 5L }));
        }

        Assert.Equal(CloudErrorCode.Unavailable, await DeviceSteps.Refused(device.Accounts.RefreshToken));
        // The cloud's calls need a running host again before the balance can be read back.
        using var next = new HeadlessHost();
        Assert.Equal(5L, (await Finish(next, cloud.Device().ReadOwn("lightbulbs")))!["balance"]);
    }

    private static Task<T> Finish<T>(HeadlessHost host, Task<T> task)
    {
        host.Until(() => task.IsCompleted);
        return task;
    }
}
