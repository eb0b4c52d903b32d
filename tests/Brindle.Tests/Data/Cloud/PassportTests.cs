/*
 * Starts two headless hosts one after the other on the same folder and checks that both passports
 * name the same device, so the id must outlive a start.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class PassportTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-passport-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_next_start_shows_the_same_passport() => Assert.Equal(DeviceOfOneStart(), DeviceOfOneStart());

    private string DeviceOfOneStart()
    {
        // Disposed on return, so the starts never overlap.
        using var host = new HeadlessHost(dataFolder: _folder);
        var passport = new BrindleAuthPassportProvider().GetPassport();
        host.Until(() => passport.IsCompleted);
        return ((AuthorizationForm)passport.Result).DeviceId!;
    }
}
