/*
 * Checks how the local cloud builds its remote configuration from the game's own asset and an
 * optional override file, and how long fetched values are reused. The constructor registers the
 * asset and puts the cloud on a temporary folder. Tests then write the override with Override and
 * read the result through Fetch, which steps the host until the values are there.
 */
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Platform.Tests.Cloud;

public sealed class LocalConfigurationTests : IDisposable
{
    private static readonly TimeSpan s_hours = TimeSpan.FromHours(4);

    private readonly HeadlessHost _host = new();
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-config-").FullName;
    private readonly LocalCloud _cloud;

    public LocalConfigurationTests()
    {
        Resources.Register(ThisGame.Asset("Configuration/remote_config"), static () => """{ "hints": "undo", "seasons": { "data": [1, 2] } }""");
        _cloud = new LocalCloud(_folder, Path.Combine(_folder, "device"));
    }

    [Fact]
    public void A_file_beside_the_cloud_changes_single_values()
    {
        Override("""{ "hints": "bomb", "interval": 60 }""");

        var values = Fetch();

        // One value is replaced, one is added and one stays. Values come as text: the number 60 as
        // "60", an object as its JSON.
        Assert.Equal(("bomb", "60", "{ \"data\": [1, 2] }"), (values["hints"], values["interval"], values["seasons"]));
    }

    [Theory]
    [InlineData("{ \"hints\": \"bo")]
    [InlineData("[]")]
    [InlineData("")]
    public void A_damaged_file_leaves_the_games_own_values(string damaged)
    {
        Override(damaged);

        Assert.Equal("undo", Fetch()["hints"]);
    }

    [Fact]
    public void New_values_are_seen_once_the_old_ones_have_expired()
    {
        Fetch();
        Override("""{ "hints": "bomb" }""");

        // The cached values are younger than four hours, so the override is not seen yet. The next
        // fetch passes zero, which accepts no cached values.
        Assert.Equal("undo", Fetch(s_hours)["hints"]);
        Assert.Equal("bomb", Fetch()["hints"]);
    }

    [Fact]
    public void Offline_there_are_only_values_that_were_fetched_before()
    {
        _cloud.Conditions.IsOffline = true;
        // With nothing fetched before, even a long expiration has no values to fall back on.
        Assert.Equal(CloudErrorCode.Unavailable, Assert.Throws<CloudException>(() => Fetch(s_hours)).Code);

        _cloud.Conditions.IsOffline = false;
        Fetch();
        _cloud.Conditions.IsOffline = true;
        Assert.Equal("undo", Fetch(s_hours)["hints"]);
    }

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private void Override(string json) => File.WriteAllText(Path.Combine(_folder, "remote_config.json"), json);

    private IReadOnlyDictionary<string, string> Fetch(TimeSpan cacheExpiration = default)
    {
        var fetch = _cloud.Configuration.Fetch(cacheExpiration);
        _host.Until(() => fetch.IsCompleted);
        // Rethrows the CloudException itself, which Assert.Throws needs because it does not accept
        // a wrapping AggregateException.
        return fetch.GetAwaiter().GetResult();
    }
}
