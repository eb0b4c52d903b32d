using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.DI;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IBrindleAppInitializationModel"/>
/// <remarks>
/// Everything outside is asked at once, and none of it holds the player up: what answers later is still taken in. Nobody waits
/// for the tile game's server at all: a table against a bot does without it.
/// </remarks>
public sealed class BrindleAppInitializationModel(ICommonRepositoriesFactory repositories, ICommonFunctionsFactory functions)
    : ChronoAppInitializationModel<string>, IBrindleAppInitializationModel
{
    /// <summary>How long the player waits for whatever does not answer.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(3);

    private static readonly int s_steps = Enum.GetValues<InitializationStep>().Length;

    private readonly BrindleConfigRepository _config = new();
    private readonly BrindleHostSettingsRepository _hosts = new();
    private readonly IAdsRepository _ads = repositories.CreateAdsRepository();
    private readonly IFirebaseRepository _firebase = repositories.CreateFirebaseRepository();
    private readonly INotificationsRepository _notifications = repositories.CreateNotificationsRepository();
    private readonly HashSet<InitializationStep> _completedSteps = [];
    private string _lobbyInviteRoom = "";

    protected override async Task OnPerformAppRealInitialization(TimeSpan requestsTimeout)
    {
        Attempt("cache", OpenCache);
        Attempt("settings", repositories.CreateSettingsRepository().Initialize);
        Attempt("language", repositories.CreateLocalizationRepository().Initialize);
        Complete(InitializationStep.InitializationStarted);

        var session = Attempt("session", StartSession, s_patience);
        var configuration = Attempt("configuration", InitializeConfig, s_patience);
        var ads = Attempt("ads", StartAds, s_patience);
        var notifications = Attempt("notifications", _notifications.Initialize, s_patience);
        MeetServer().Forget();

        await session;
        Attempt("attribution data", new PostBrindleAttributionDataFunction().Execute, requestsTimeout).Forget();
        Complete(InitializationStep.CoreInitialization);
        await ads;
        await notifications;
        Attempt("reminders", () => _notifications.ScheduleLocalNotifications(_ads.IsAdTestModeEnabled()));
        Complete(InitializationStep.UserDataInitialization);
        await configuration;
        Complete(InitializationStep.ConfigInitialization);
        Complete(InitializationStep.InitializationCompleted);
    }

    /// <summary>Whoever was invited may follow the link while the game is still starting.</summary>
    protected override string OnAppInitialized(bool successful)
    {
        Attempt("invitation", ReadInvitation);
        return _lobbyInviteRoom;
    }

    private static void OpenCache()
    {
        try
        {
            new DatabaseRepository().Initialize();
        }
        catch (Exception exception)
        {
            CriticalErrorHandlerFunction.Default.Execute("database_initialization", exception);
            throw;
        }
    }

    private void Complete(InitializationStep step)
    {
        _completedSteps.Add(step);
        SetRealTimeInitializationProgress((_completedSteps.Count + 1f) / (s_steps + 1f));
    }

    private async Task StartSession()
    {
        Attempt("attribution", functions.CreateInitializeAppsflyerFunction().Execute);
        await Attempt("analytics", functions.CreateInitializeAppAnalyticsFunction().Execute, s_patience);
        new StartBrindleAppSessionFunction().Execute();
    }

    private async Task InitializeConfig()
    {
        await new InitializeBrindleConfigFunction().Execute(TimeSpan.Zero);
        UseConfiguredServer();
        Attempt("ad rules", ApplyAdSettings);
        functions.CreatePostUserPassportDataFunction().Execute();
    }

    private Task StartAds() => _ads.Initialize(_config.GetMediationAppId(), AdType.Banner, AdType.Mrec, AdType.Interstitial, AdType.Rewarded);

    private void ApplyAdSettings()
    {
        _ads.SetFullscreenAdInterval(_config.GetDefaultFullscreenAdInterval());
        _ads.SetPlacementsSettings(_config.GetAdPlacementsSettings());
    }

    /// <summary>Signs the player in, and learns what has become of the account since.</summary>
    private async Task MeetServer()
    {
        UseConfiguredServer();
        if (CheckFirstSessionStateFunction.Default.Execute())
            new DownloadCloudDataFunction().Execute().Forget();

        // Results of games that ended without a server may have brought something only now.
        if (await new SyncCloudUserDataFunction().Execute() == OperationResult.Success)
            new BalanceRepository().RefreshPlayerBalance();
    }

    private void UseConfiguredServer() => _hosts.SetDefaultHost(_config.GetDefaultCloudHost());

    /// <summary>Takes the link that waits, or the menu would follow it once more. A later one waits for the menu.</summary>
    private void ReadInvitation() => _firebase.OnReceiveDynamicLink().Subscribe(OnInvited).Dispose();

    private void OnInvited(DynamicLinkPayload link)
    {
        if (link is not { LinkType: DynamicLinkType.LobbyInvite, LobbyRoomId: { Length: > 0 } room })
            return;

        if (CheckFirstSessionStateFunction.Default.Execute())
            LobbyInviteInstallHandlerFunction.Default.Execute();
        _lobbyInviteRoom = room;
    }
}
