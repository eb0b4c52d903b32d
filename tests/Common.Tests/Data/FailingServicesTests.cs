/*
 * Runs the analytics, Firebase, Facebook and Appsflyer code against services that stall or refuse,
 * and checks that callers still get an answer. Each test sets its faults on the stage's cloud,
 * attribution or collector, drives the calls through `_stage.Finish`, which hands back their
 * results, and then reads what reached the collector or the log. xUnit builds the class anew for
 * each test, so the stage and the repositories are not carried over from one to the next.
 */
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Engine;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Tests.Data;

public sealed class FailingServicesTests : IDisposable
{
    /// <summary>
    /// A day outlasts a test run by far, so a call with this delay can end only when its caller
    /// gives up on it.
    /// </summary>
    private static readonly TimeSpan s_forEver = TimeSpan.FromDays(1);

    private readonly AnalyticsStage _stage = new(requestsTimeout: 500);
    private readonly FirebaseRepository _firebase = new();
    private readonly FacebookRepository _facebook = new();
    private readonly AppsflyerRepository _appsflyer = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Services_that_never_answer_are_not_waited_for_and_do_not_count_as_started()
    {
        AnalyticsStage.Cloud.Delay = s_forEver;
        _stage.Attribution.Conditions.Delay = s_forEver;
        _appsflyer.Initialize("key", "id");
        // Logged before `Initialize`, so the event has to wait for a start that never succeeds;
        // the empty collector below shows that it was not sent.
        _firebase.LogEvent("e", null);

        Assert.False(_stage.Finish(_facebook.Initialize()));
        _stage.Finish(_firebase.Initialize());

        Assert.Empty(_stage.Finish(AppsflyerService.Instance!.GetConversationData(TimeSpan.FromMilliseconds(200))));
        Assert.Empty(_stage.Finish(FirebaseService.Instance!.GetRemoteConfig(TimeSpan.Zero)));
        Assert.Null(_stage.Finish(FirebaseService.Instance.CreateDynamicLinkAsync(new("https://a.example", "https://b.example", new Dictionary<string, object>()))));
        Assert.Empty(_stage.Collector.Events);
        _facebook.LogPurchase(1, "USD", null);
        Assert.Empty(_stage.Collector.Records(AnalyticsKind.Purchase));
    }

    [Fact]
    public void A_configuration_that_is_slow_or_refused_leaves_the_last_values_in_force()
    {
        var config = new RuntimeConfig<RuntimeConfigData>(FirebaseService.Instance!);
        Resources.Register(ThisGame.Asset("Configuration/remote_config"), static () => """{ "config_version": "cv-7" }""");
        // The asset is registered before this call, which therefore ends with `cv-7` in `Data`;
        // both faulty rounds below are measured against that value.
        _stage.Finish(config.Initialize(TimeSpan.Zero));
        Assert.Equal("cv-7", config.Data.ConfigVersion);

        // One round is refused outright and the next one hangs. Neither may clear `Data` or turn
        // `Initialized` back to false.
        AnalyticsStage.Cloud.FailAtCall(1, CloudErrorCode.PermissionDenied);
        _stage.Finish(config.Initialize(TimeSpan.Zero));
        AnalyticsStage.Cloud.Delay = s_forEver;
        _stage.Finish(config.Initialize(TimeSpan.Zero));

        Assert.Equal(("cv-7", true), (config.Data.ConfigVersion, config.Initialized));
    }

    [Fact]
    public void One_service_that_refuses_holds_up_no_other()
    {
        _stage.Collector.Refusing.UnionWith([AnalyticsService.AppMetrics, AnalyticsService.Attribution]);
        var config = new ConfigRepository(new TestConfig(), new RuntimeConfig<RuntimeConfigData>(FirebaseService.Instance!));

        _stage.Finish(new InitializeApplicationAnalyticsFunction(new AppmetricaRepositrory(), _firebase, _facebook, config).Execute());
        new InitializeAppsflyerFunction(_appsflyer, config).Execute();
        _firebase.LogEvent("e", null);
        _facebook.LogEvent("e", null);

        // The comparison is ordered and exact: the Firebase event arrives as `Cloud`, the Facebook
        // one after it as `SocialNetwork`, and the two refusing services add nothing.
        Assert.Equal([AnalyticsService.Cloud, AnalyticsService.SocialNetwork], _stage.Collector.Events.Select(static sent => sent.Service));
        Assert.Contains("AppMetrics refuses", _stage.Log);
        Assert.Contains("Appsflyer init error!", _stage.Log);
        Assert.Empty(_stage.Finish(_appsflyer.GetConversationData()));
    }
}
