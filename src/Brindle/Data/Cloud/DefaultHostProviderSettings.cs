/*
 * Keeps the default and the active host in the preferences. The constructor's host is only a
 * fallback and is never written by itself, so a stored default wins over it.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>Remembers which server was chosen.</summary>
public sealed class DefaultHostProviderSettings(string defaultHost)
{
    public const string DefaultHostKey = "ks-c-d-c-dhps-default-host";
    public const string ActiveHostKey = "ks-c-d-c-dhps-active-host";

    public string DefaultHost
    {
        get => Preferences.GetString(DefaultHostKey, defaultHost)!;
        set => Preferences.SetString(DefaultHostKey, value);
    }

    public string ActiveHost
    {
        // Falls back in steps: the stored active host, the stored default, the constructor's host.
        // Once an active host is stored, changing DefaultHost no longer affects it.
        get => Preferences.GetString(ActiveHostKey) ?? DefaultHost;
        set => Preferences.SetString(ActiveHostKey, value);
    }
}
