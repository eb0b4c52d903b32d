using Kestrova.Common.Domain.Actions;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Async;
using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Functions;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Starts the game's services. What the first screen shows is there at once; the cloud may follow while the player plays.</summary>
public sealed class ZandleStartModel(
    IZandlePlayerPrefsRepository playerPrefsRepository,
    IZandleSettingsRepository settingsRepository,
    IZandleConfigRepository configRepository,
    IAdsRepository adsRepository,
    IHolidayEventsRepository holidayEventsRepository,
    IInitializeHolidayEventContentHolderFunction initializeHolidayContentFunction,
    INimbalAuthRepository<ZandleUser> authRepository,
    IZandleGameRepository gameRepository,
    IStartApplicationSessionAction startApplicationSessionAction,
    INimbalApplication nimbalApplication,
    IInitializeApplicationAnalyticsFunction initializeAnalyticsFunction,
    IInitializeAppsflyerFunction initializeAppsflyerFunction)
{
    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(10);

    public bool IsTutorialCompleted => playerPrefsRepository.TutorialCompleted;

    public void Start()
    {
        _ = StartSession();
        var configuration = configRepository.Initialize(TimeSpan.Zero);
        settingsRepository.Initialize();
        Try(() => holidayEventsRepository.Initialize(configRepository.GetHolidayEventsSettings()));
        Try(() => initializeHolidayContentFunction.Execute());
        _ = SignIn();
        _ = StartAds(configuration);
    }

    /// <summary>The classic game to go on with, if there is one.</summary>
    public GameSave? FindSavedGame() => gameRepository.GetGameSave();

    /// <remarks>What is reported about the player, unlike events, does not wait for the services.</remarks>
    private async Task StartSession()
    {
        Try(initializeAppsflyerFunction.Execute);
        await initializeAnalyticsFunction.Execute();
        Try(startApplicationSessionAction.Execute);
    }

    private static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    /// <remarks>
    /// The database is open as soon as the call returns. A new player gets wallets and statistics for what the
    /// configuration lists, so it has to be there first.
    /// </remarks>
    private async Task SignIn()
    {
        try
        {
            await nimbalApplication.Initialize(ConfigurationAssets.Paths);
            var user = await authRepository.Authorize();
            Log.PublicInfo($"auth:{user.Id}");
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    private async Task StartAds(Task configuration)
    {
        try
        {
            await adsRepository.Initialize(configRepository.GetMediationAppId(), AdType.Banner, AdType.Interstitial, AdType.Rewarded)
                .Timeout(s_longestWait);
            await configuration.Timeout(s_longestWait);
            adsRepository.SetFullscreenAdInterval(configRepository.GetDefaultFullscreenAdInterval());
            adsRepository.SetPlacementsSettings(configRepository.GetAdPlacementsSettings());
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }
}
