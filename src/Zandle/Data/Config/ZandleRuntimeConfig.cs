using Kestrova.Common.Data.Config;

namespace Kestrova.Zandle.Data.Config;

/// <summary>The one set of cloud values of the running game.</summary>
public sealed class ZandleRuntimeConfig : RuntimeConfig<ZandleRuntimeConfigData>
{
    private ZandleRuntimeConfig(IRemoteConfigProvider configProvider)
        : base(configProvider)
    {
    }

    /// <summary>None before <see cref="Create"/>.</summary>
    public static ZandleRuntimeConfig? Instance { get; private set; }

    /// <summary>Only the first call counts.</summary>
    public static void Create(IRemoteConfigProvider configProvider) => Instance ??= new(configProvider);
}
