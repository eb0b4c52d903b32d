using Kestrova.Common.Data.Config;
using Kestrova.Engine;

namespace Kestrova.Zandle.Data.Config;

/// <summary>The one set of cloud values of the running game.</summary>
public sealed class ZandleRuntimeConfig : RuntimeConfig<ZandleRuntimeConfigData>
{
    private static readonly GameSlot<ZandleRuntimeConfig> s_instance = new();

    private ZandleRuntimeConfig(IRemoteConfigProvider configProvider)
        : base(configProvider)
    {
    }

    /// <summary>None before <see cref="Create"/>.</summary>
    public static ZandleRuntimeConfig? Instance => s_instance.Value;

    /// <summary>Only the first call counts.</summary>
    public static void Create(IRemoteConfigProvider configProvider) => s_instance.GetOrCreate(() => new(configProvider));
}
