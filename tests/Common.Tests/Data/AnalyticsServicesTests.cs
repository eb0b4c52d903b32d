/*
 * Drives the repositories of four analytics services and checks what reaches the local collector
 * of AnalyticsStage, in which form and order. The stage creates the services without starting
 * them, so each test decides when to initialize and can log before that. Tasks are finished
 * through the stage, which keeps the host running, while two of the services start without a task.
 * Further tests cover remote values, invitation links, the login and currency numbers.
 */
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Tests.Data;

public sealed class AnalyticsServicesTests : IDisposable
{
    /// <summary>
    /// Declared first because initializers run in this order: the services exist before the
    /// repositories are made.
    /// </summary>
    private readonly AnalyticsStage _stage = new();
    private readonly FirebaseRepository _firebase = new();
    private readonly FacebookRepository _facebook = new();
    private readonly AppsflyerRepository _appsflyer = new();
    private readonly AppmetricaRepositrory _appmetrica = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void What_is_logged_before_the_start_is_sent_at_the_start_in_its_order()
    {
        foreach (var name in new[] { "a", "b", "c" })
        {
            _firebase.LogEvent(name, null);
            _facebook.LogEvent(name, null);
            _appsflyer.LogEvent(name, null);
            _appmetrica.LogEvent(name, null);
        }

        // Unlike events, a user property that is set before the start is not kept. The last check
        // of this test expects none.
        _firebase.SetUserProperty("early", "lost");
        Assert.Empty(_stage.Collector.Events);

        // The first service is started twice at once, and its waiting events must still be sent a
        // single time.
        _stage.Finish(Task.WhenAll(_firebase.Initialize(), _firebase.Initialize(), _facebook.Initialize()));
        _appsflyer.Initialize("key", "id");
        _appmetrica.Initialize("key");

        foreach (var service in new[] { AnalyticsService.Cloud, AnalyticsService.SocialNetwork, AnalyticsService.Attribution, AnalyticsService.AppMetrics })
            Assert.Equal(["a", "b", "c"], _stage.Events(service));
        Assert.Empty(_stage.Collector.Records(AnalyticsKind.UserProperty));
    }

    [Fact]
    public void Each_service_gets_the_values_that_it_understands()
    {
        _stage.Finish(_firebase.Initialize());
        _appsflyer.Initialize("key", "id");
        var args = new Dictionary<string, object> { ["small"] = 5, ["long"] = 5L, ["half"] = 0.5, ["yes"] = true, ["none"] = null!, ["af_revenue"] = 1.5 };

        _firebase.LogEvent("e", args);
        _appsflyer.LogEvent("e", args);
        _appsflyer.LogEvent("f", null);

        // Here the int and the bool become text and null becomes an empty text, while the long and
        // the fractions stay numbers.
        Assert.Equal(["5", 5L, 0.5, "True", "", 1.5], Args(0).Values);
        // The attribution service gets text for its numbers, and an entry without a value is left
        // out.
        Assert.Equal(("1.5", "0.5", false), (Args(1)["af_revenue"], Args(1)["half"], Args(1).ContainsKey("none")));
        // An event without arguments still carries one, with the value "0". The log line in the
        // next test shows the same for the revenue.
        Assert.Equal("0", Assert.Single(Args(2)).Value);

        // The index follows the order of sending: 0 is the event of the first service, 1 and 2 are
        // those of the attribution service.
        IReadOnlyDictionary<string, object> Args(int index) => _stage.Collector.Events.ElementAt(index).Args;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_attribution_service_writes_a_log_where_a_tester_wants_one(bool enabled)
    {
        _appsflyer.IsLoggingEnabled = enabled;
        _appsflyer.Initialize("key", "id");

        _appsflyer.LogEvent("e", new() { ["stage"] = 7 });

        // The revenue was not given and is written as 0 before the event's own arguments.
        Assert.Equal(enabled, _stage.Log.Contains("e af_revenue=0 stage=7"));
    }

    [Fact]
    public void Testers_see_new_values_at_once()
    {
        Resources.Register(ThisGame.Asset("Configuration/remote_config"), static () => """{ "a": "1" }""");
        Assert.Equal("1", Fetch());
        Resources.Register(ThisGame.Asset("Configuration/remote_config"), static () => """{ "a": "2" }""");
        // The resource already says 2, but the value fetched before is younger than four hours and
        // is used again.
        Assert.Equal("1", Fetch());

        _firebase.SetSandboxUserProperty(true);

        // The same call with the same four hours now brings the new value, so being a tester
        // overrides the allowed age.
        Assert.Equal("2", Fetch());
        Assert.Equal("1", _stage.Collector.Records(AnalyticsKind.UserProperty).Single(static property => property.Name == "sandbox_user").Args["value"]);

        string Fetch() => _stage.Finish(FirebaseService.Instance!.GetRemoteConfig(TimeSpan.FromHours(4)))["a"];
    }

    [Fact]
    public void An_invitation_opens_the_room_that_it_was_made_for()
    {
        ApplicationConfig.Runtime = new TestConfig();
        DynamicLinkPayload? opened = null;
        using var subscription = _firebase.OnReceiveDynamicLink().Subscribe(payload => opened = payload);
        Assert.True(_firebase.LastReceivedDynamicLink().IsNone);

        var link = _stage.Finish(_firebase.CreateDynamicLink(new(DynamicLinkType.LobbyInvite, "77")))!;
        Assert.StartsWith("https://play.example/", link.AbsoluteUri);
        // Opens the link on the device as if the player had tapped it. The payload must survive
        // the way through the address, reach the subscriber and be remembered as the last one.
        CloudPlatform.Device.Messages.Open(link);

        Assert.Equal(new(DynamicLinkType.LobbyInvite, "77"), opened);
        Assert.Equal(opened, _firebase.LastReceivedDynamicLink());
    }

    [Fact]
    public void Only_the_very_first_launch_counts_as_an_install()
    {
        _appmetrica.Initialize("key");
        // Ends the service but not the player's stored data, so the next start is a second launch
        // on the same device.
        AppmetricaService.Destroy();
        // Logged while no service exists. It has to wait and go out with the next start.
        _appmetrica.LogEvent("waits", null);
        Assert.Empty(_stage.Collector.Events);
        _appmetrica.Initialize("key");

        Assert.Equal(["install", "update"], _stage.Collector.Records(AnalyticsKind.Activation).Select(static launch => launch.Name));
        Assert.Equal("waits", Assert.Single(_stage.Collector.Events).Name);
    }

    [Fact]
    public void A_player_of_the_social_network_is_known_by_name()
    {
        _stage.Finish(_facebook.Initialize());
        // Before the login a missing account is an answer, not an error.
        Assert.Null(_stage.Finish(_facebook.GetAccount()));
        Assert.False(_stage.Finish(_facebook.GetFacebookAppLoginStatus()).IsLoggedIn);

        // Answers the login dialog in the player's place. It must be set before Login, which
        // otherwise has nobody to reply.
        CloudPlatform.Device.IdentityDialog = new AnsweringDialog { Answer = static _ => new RegisterIdentity("Ada", "ada@example.org", "long-enough") };
        var login = _stage.Finish(_facebook.Login());

        Assert.True(login.IsLoggedIn && _facebook.IsLoggedIn());
        Assert.Equal("Ada", _stage.Finish(_facebook.GetAccount())!.Name);
        Assert.True(_stage.Finish(_facebook.GetFacebookAppLoginStatus()).IsLoggedIn);
        // The whole log up to here is searched, so the login may not write its token anywhere.
        Assert.DoesNotContain(login.AccessToken!, _stage.Log);
        _facebook.Logout();
        Assert.Null(_stage.Finish(_facebook.GetAccount()));
    }

    /// <summary>
    /// The numbers are those of ISO 4217. Lower case is accepted, and a code that names no currency
    /// gives 999, the standard's number for that case.
    /// </summary>
    [Theory]
    [InlineData("usd", 840)]
    [InlineData("ZWG", 924)]
    [InlineData("none", 999)]
    public void Currencies_have_numbers(string code, int number) => Assert.Equal(number, CurrencyCode.GetDigitCode(code));
}
