using System.ComponentModel;
using System.Diagnostics;

namespace Kestrova.Engine;

/// <summary>Hands an address to the program that a Linux desktop has for it.</summary>
internal static class DesktopOpener
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(5);

    /// <summary>Tells whether there was one.</summary>
    public static async Task<bool> Open(string address)
    {
        try
        {
            using var opener = Process.Start("xdg-open", [address]);
            await opener.WaitForExitAsync().WaitAsync(s_patience);
            return opener.ExitCode == 0;
        }
        catch (TimeoutException)
        {
            // Without a desktop's help it stays for as long as the browser does.
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
