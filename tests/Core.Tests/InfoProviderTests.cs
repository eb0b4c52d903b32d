/*
 * Compares the device facts with one exact JSON array, in which order counts and even numbers are
 * strings.
 */
using Pellux.Enviroment;

namespace Kestrova.Core.Tests;

public sealed class InfoProviderTests
{
    [Fact]
    public void The_device_facts_go_out_in_their_fixed_order() => Assert.Equal(
        """["n0","pellux.info.provider","100","v1","PelluxOS","pellux","en_GB","GMT","NoCarrier","1020","1980","2.0","8","5","1","0"]""",
        PelluxEnviroment.Info.GetExtInfoString());
}
