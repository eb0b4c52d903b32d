/*
 * Holds the configuration and the audio stream given at construction and hands the same objects
 * out on each call. The interfaces redeclare the common Provide methods with new, so that callers
 * get the game's own types without a cast.
 */
using Kestrova.Common.Data.Audio;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Data.Audio;
using Kestrova.Zandle.Data.Config;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Hands out the game's configuration.</summary>
public interface IZandleConfigsProvider : ICommonConfigsProvider
{
    new ZandleConfig ProvideAppConfig();

    new ZandleRuntimeConfig ProvideAppRuntimeConfig();
}

/// <summary>Hands out the game's sounds; none when it is silent.</summary>
public interface IZandleAudioStreamProvider : ICommonAudioStreamProvider
{
    new IZandleAudioStream? ProvideAudioStream();
}

/// <inheritdoc cref="IZandleConfigsProvider"/>
public sealed class ZandleConfigsProvider(ZandleConfig appConfig, ZandleRuntimeConfig runtimeConfig)
    : CommonConfigsProvider(appConfig, runtimeConfig), IZandleConfigsProvider
{
    public ZandleConfig ProvideAppConfig() => appConfig;

    public ZandleRuntimeConfig ProvideAppRuntimeConfig() => runtimeConfig;
}

/// <inheritdoc cref="IZandleAudioStreamProvider"/>
public sealed class ZandleAudioStreamProvider(IZandleAudioStream? audioStream) : IZandleAudioStreamProvider
{
    public IZandleAudioStream? ProvideAudioStream() => audioStream;

    /// <summary>
    /// Explicit because two public methods can't differ in return type alone; callers of the common
    /// interface get the same stream, or the same null.
    /// </summary>
    ICommonAudioStream? ICommonAudioStreamProvider.ProvideAudioStream() => audioStream;
}
