/*
 * Answers which host requests go to, through one instance held in a game slot. Create must run
 * once before Instance is read: a second call throws, and so does reading Instance too early. The
 * hosts themselves live in the settings object, which reads the preferences at each access, so a
 * changed ActiveHost shows in the next GetHost.
 */
using Kestrova.Core.Cloud;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>Says which server every request goes to: the one chosen while testing, else the default one.</summary>
public sealed class DefaultHostProvider : IHostProvider
{
    private static readonly GameSlot<DefaultHostProvider> s_instance = new();

    private readonly DefaultHostProviderSettings _settings;

    private DefaultHostProvider(string defaultHost) => _settings = new(defaultHost);

    public static DefaultHostProvider Instance =>
        s_instance.Value ?? throw new InvalidOperationException("Call Create() function before use Instance property");

    public string DefaultHost
    {
        get => _settings.DefaultHost;
        set => _settings.DefaultHost = value;
    }

    public string ActiveHost
    {
        get => _settings.ActiveHost;
        set => _settings.ActiveHost = value;
    }

    public static void Create(string defaultHost)
    {
        if (s_instance.Value is not null)
            throw new InvalidOperationException("Host provider already exist");
        s_instance.Value = new(defaultHost);
    }

    public string GetHost() => ActiveHost;
}
