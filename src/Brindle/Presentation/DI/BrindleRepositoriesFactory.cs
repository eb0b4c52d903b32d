/*
 * Replaces four of the shared repositories with the game's own and hands the base factory the
 * configuration, settings and audio it needs. The runtime config and the settings options are read
 * in the constructor call, so both instances must be set before a factory is created.
 */
using Kestrova.Common.Data.Audio;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Gives the shared screens the tile game's own repositories.</summary>
public sealed class BrindleRepositoriesFactory(IBrindleAudioStream? audioStream, ICommonDataMappersFactory dataMappersFactory) : CommonRepositoriesFactory(
    new CommonConfigsProvider(BrindleConfig.Instance, BrindleRuntimeConfig.Instance!),
    new CommonSettingsOptionsProvider(BrindleSettingsOptions.Instance!),
    new CommonAudioStreamProvider(audioStream),
    dataMappersFactory)
{
    public override IPlayerPrefsRepository CreatePlayerPrefsRepository() => new BrindlePlayerPrefsRepository();

    public override ISettingsRepository CreateSettingsRepository() => new BrindleSettingsRepository();

    public override IConfigRepository CreateConfigRepository() => new BrindleConfigRepository();

    /// <summary>
    /// Uses the same stream that the base class received through its provider; it may be null.
    /// </summary>
    public override ICommonAudioRepository CreateAudioRepository() => new BrindleAudioRepository(audioStream);
}
