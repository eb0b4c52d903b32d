using Kestrova.Engine;

namespace Kestrova.Common.Data.Config;

/// <summary>The one set of cloud values of the running game.</summary>
public sealed class BrindleRuntimeConfig : RuntimeConfig<BrindleRuntimeConfigData>
{
    private static readonly GameSlot<BrindleRuntimeConfig> s_instance = new();

    private BrindleRuntimeConfig(IRemoteConfigProvider configProvider)
        : base(configProvider)
    {
    }

    /// <summary>None before <see cref="Create"/>.</summary>
    public static BrindleRuntimeConfig? Instance => s_instance.Value;

    /// <summary>Only the first call counts.</summary>
    public static void Create(IRemoteConfigProvider configProvider) => s_instance.GetOrCreate(() => new(configProvider));
}
