using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.DI;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IBrindleAppInitializationModel"/>
/// <remarks>Everything outside is asked at once, and none of it holds the player up: what answers later is still taken in.</remarks>
public sealed class BrindleAppInitializationModel(
    ICommonRepositoriesFactory repositories, ICommonFunctionsFactory functions, ICommonActionsFactory actions)
    : ChronoAppInitializationModel<string>, IBrindleAppInitializationModel
{
    /// <summary>How long the player waits for whatever does not answer.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(3);

    private static readonly int s_steps = Enum.GetValues<InitializationStep>().Length;

    private readonly IConfigRepository _config = repositories.CreateConfigRepository();
    private readonly IAdsRepository _ads = repositories.CreateAdsRepository();
    private int _completedSteps;

    protected override async Task OnPerformAppRealInitialization(TimeSpan requestsTimeout)
    {
        Attempt("settings", repositories.CreateSettingsRepository().Initialize);
        Attempt("language", repositories.CreateLocalizationRepository().Initialize);
        CompleteStep(); // what the device knows

        var session = Attempt("session", StartSession, s_patience);
        var configuration = Attempt("configuration", InitializeConfig, s_patience);
        var ads = Attempt("ads", StartAds, s_patience);
        var notifications = Attempt("notifications", repositories.CreateNotificationsRepository().Initialize, s_patience);

        await session;
        _ = Attempt("attribution data", functions.CreatePostAttributionDataFunction().Execute, requestsTimeout);
        CompleteStep();
        await ads;
        await notifications;
        CompleteStep();
        await configuration;
        CompleteStep();
        CompleteStep();
    }

    protected override string OnAppInitialized(bool successful) => string.Empty;

    private void CompleteStep() => SetRealTimeInitializationProgress((++_completedSteps + 1f) / (s_steps + 1f));

    private async Task StartSession()
    {
        Attempt("attribution", functions.CreateInitializeAppsflyerFunction().Execute);
        await Attempt("analytics", functions.CreateInitializeAppAnalyticsFunction().Execute, s_patience);
        actions.CreateStartApplicationSessionAction().Execute();
    }

    private async Task InitializeConfig()
    {
        await functions.CreateInitializeConfigFunction().Execute(TimeSpan.Zero);
        functions.CreatePostUserPassportDataFunction().Execute();
    }

    private Task StartAds() => _ads.Initialize(_config.GetMediationAppId(), AdType.Banner, AdType.Mrec, AdType.Interstitial, AdType.Rewarded);
}
