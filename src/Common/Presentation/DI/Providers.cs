/*
 * Carries the configuration, switches and sounds that a game supplies into
 * CommonRepositoriesFactory. Each provider hands back the very object it was constructed with, so
 * repositories made at different times work from the same one.
 */
using Kestrova.Common.Data.Audio;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Settings;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Hands out the game's configuration.</summary>
public interface ICommonConfigsProvider
{
    ApplicationConfig ProvideAppConfig();

    RuntimeConfig ProvideAppRuntimeConfig();
}

/// <summary>Hands out the game's switches.</summary>
public interface ICommonSettingsOptionsProvider
{
    SettingsOptions ProvideSettingsOptions();
}

/// <summary>Hands out the game's sounds; none when it is silent.</summary>
public interface ICommonAudioStreamProvider
{
    /// <summary>
    /// Null is a valid answer, and CreateAudioRepository passes it on.
    /// </summary>
    ICommonAudioStream? ProvideAudioStream();
}

/// <inheritdoc />
public class CommonConfigsProvider(ApplicationConfig appConfig, RuntimeConfig runtimeConfig) : ICommonConfigsProvider
{
    /// <summary>
    /// Implemented explicitly, as is the method below, so both can be called only through
    /// ICommonConfigsProvider and not on a variable of the class type.
    /// </summary>
    ApplicationConfig ICommonConfigsProvider.ProvideAppConfig() => appConfig;

    RuntimeConfig ICommonConfigsProvider.ProvideAppRuntimeConfig() => runtimeConfig;
}

/// <inheritdoc />
public sealed class CommonSettingsOptionsProvider(SettingsOptions settingsOptions) : ICommonSettingsOptionsProvider
{
    public SettingsOptions ProvideSettingsOptions() => settingsOptions;
}

/// <inheritdoc />
public sealed class CommonAudioStreamProvider(ICommonAudioStream? audioStream) : ICommonAudioStreamProvider
{
    public ICommonAudioStream? ProvideAudioStream() => audioStream;
}
