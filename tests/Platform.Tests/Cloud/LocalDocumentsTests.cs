/*
 * Checks the documents of a cloud that lives in local files: merging, server time, access rules,
 * queries, sending after being offline, repeated calls and damaged files. xUnit makes a new
 * instance for each test, so each one has a SharedCloud of its own, deleted by Dispose. Devices
 * taken from it meet in one shared folder, and a second device of the same name stands for a
 * restart, as it finds the account and the unsent writes of the first. An account has to exist
 * before Own, ReadOwn or Id is used. Where a write travels in the background, Eventually polls for
 * its effect.
 */
using System.Text.RegularExpressions;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using static Kestrova.Platform.Tests.Cloud.DeviceSteps;

namespace Kestrova.Platform.Tests.Cloud;

public sealed class LocalDocumentsTests : IDisposable
{
    private readonly SharedCloud _cloud = new();

    public void Dispose() => _cloud.Dispose();

    [Fact]
    public async Task A_merge_keeps_other_fields_and_an_overwrite_drops_them()
    {
        var phone = await _cloud.SignedIn();
        await phone.Documents.Write(phone.Own("a", new() { ["map"] = new Dictionary<string, object?> { ["x"] = 1, ["y"] = 2.0 }, ["old"] = true }));
        // Merging goes into nested maps: x becomes 5 while y stays 2.0. The names with a dot and a
        // dollar sign must survive as plain keys: "a.b" is no path to a field b inside a, and
        // "$time" stays in the document although its value is null.
        await phone.Documents.Write(phone.Own("a", new() { ["map"] = new Dictionary<string, object?> { ["x"] = 5 }, ["a.b"] = "dotted", ["$time"] = null }));

        // This second device never signs in here; it knows the account from the "phone" folder, so
        // the check covers what was stored and not what the first device remembers.
        var merged = (await _cloud.Device().ReadOwn("a"))!;
        // Whole numbers come back as long, whatever integer type was written, hence 5L for the int
        // 5.
        Assert.Equal(5L, ((CloudFields)merged["map"]!)["x"]);
        Assert.Equal(2.0, ((CloudFields)merged["map"]!)["y"]);
        Assert.Equal((true, "dotted", true), (merged["old"], merged["a.b"], merged.ContainsKey("$time")));

        // Without merge the document is replaced as a whole, so of map, old and the others nothing
        // may be left.
        await phone.Documents.Write(phone.Own("a", new() { ["new"] = 1 }, merge: false));
        Assert.Equal(["new"], (await phone.ReadOwn("a"))!.Keys);
    }

    [Fact]
    public async Task The_server_fills_in_its_own_time()
    {
        var phone = await _cloud.SignedIn();
        // Taken before the write as the lower bound, in UTC like the stored time. A time cut to a
        // coarser unit than the clock's could fall below it and fail the check.
        var before = DateTime.UtcNow;
        await phone.Documents.Write(phone.Own("a", new() { ["at"] = ServerTime.Value }));

        Assert.InRange((DateTime)(await phone.ReadOwn("a"))!["at"]!, before, DateTime.UtcNow);
    }

    [Fact]
    public async Task A_batch_with_one_forbidden_write_changes_nothing()
    {
        var phone = await _cloud.SignedIn();
        var tablet = await _cloud.SignedIn("tablet");

        // The first write would be allowed alone; the second goes to the tablet's wallets under
        // the phone's account. Document "a" must then be missing, which shows that the batch is
        // refused before any part of it is kept.
        Assert.Equal(CloudErrorCode.PermissionDenied, await Refused(() =>
            phone.Documents.Write(phone.Own("a", new() { ["x"] = 1 }), tablet.Own("b", new() { ["x"] = 1 }))));
        Assert.Null(await phone.ReadOwn("a"));
    }

    [Theory]
    [InlineData("nimbal_tournaments", "any")]
    [InlineData("nimbal_tournaments_seasons", "any")]
    [InlineData("something_else", "any")]
    public async Task Players_can_not_write_what_is_the_servers(string collection, string id)
    {
        // The player is signed in, so the refusal comes from the collection and not from a missing
        // account. The last case shows that an arbitrary collection name is refused as well.
        var phone = await _cloud.SignedIn();
        var write = new CloudWrite(collection, id, new Dictionary<string, object?> { ["x"] = 1 });

        Assert.Equal(CloudErrorCode.PermissionDenied, await Refused(() => phone.Documents.Write(write)));
    }

    [Fact]
    public async Task Others_see_a_players_awards_until_the_account_is_gone_and_nothing_else()
    {
        var phone = await _cloud.SignedIn();
        var tablet = await _cloud.SignedIn("tablet");
        var account = $"nimbal_users/{phone.Id()}";
        await phone.Documents.Write(new CloudWrite($"{account}/inventory", "cup", new Dictionary<string, object?> { ["amount"] = 1 }));

        Assert.Single(await tablet.Documents.Query(new($"{account}/inventory")));
        // The test has put nothing into these collections, so a refusal here is about the path; an
        // empty answer would not do.
        foreach (var part in (string[])["wallets", "saves", "daily_challenges_results", "tournaments_seasons_rewards"])
            Assert.Equal(CloudErrorCode.PermissionDenied, await Refused(() => tablet.Documents.Query(new($"{account}/{part}"))));

        await phone.Accounts.Delete();
        // The same query succeeded before the deletion. It now has to be refused, not answered
        // with an empty list.
        Assert.Equal(CloudErrorCode.PermissionDenied, await Refused(() => tablet.Documents.Query(new($"{account}/inventory"))));
    }

    [Fact]
    public async Task A_query_filters_sorts_and_limits()
    {
        var phone = await _cloud.SignedIn();
        // Scores equal the number in the id, even ones stored as int and odd ones as double, so
        // that comparing and sorting must work across both. s7 has null where the others have a
        // map, so the path stats.score leads nowhere for it. s0 to s4 are running, s5 to s9
        // completed.
        await phone.WriteAsServer([.. Enumerable.Range(0, 10).Select(i => new CloudWrite("nimbal_tournaments_seasons_players", $"s{i}", new Dictionary<string, object?>
        {
            ["stats"] = i == 7 ? null : new Dictionary<string, object?> { ["score"] = i % 2 == 0 ? i : (double)i },
            ["state"] = i < 5 ? "running" : "completed",
        }))]);
        // Joins the ids in the order of the answer, so one comparison checks both the selection
        // and the sorting.
        async Task<string> Ids(Func<CloudQuery, CloudQuery> build) =>
            string.Join(' ', (await phone.Documents.Query(build(new CloudQuery("nimbal_tournaments_seasons_players")))).Select(each => each.Id));

        // s7 would be third, but a document without the sorted field drops out, and s6 moves up
        // before the limit of 3 is applied.
        Assert.Equal("s9 s8 s6", await Ids(query => query.OrderBy("stats.score", descending: true) with { Limit = 3 }));
        Assert.Equal("s3 s4 s5", await Ids(query => query.Where("stats.score", CloudOperator.GreaterOrEqual, 3).Where("stats.score", CloudOperator.Less, 6)));
        Assert.Equal("s0 s1 s2 s3 s4", await Ids(query => query.Where("state", CloudOperator.In, new[] { "running", "none" })));
        // NotEqual leaves s5 to s9, and the int 8 then picks s8.
        Assert.Equal("s8", await Ids(query => query.Where("state", CloudOperator.NotEqual, "running").Where("stats.score", CloudOperator.Equal, 8)));
        // A string is never greater than a number here: values of different kinds do not match,
        // and the query does not fail.
        Assert.Equal("", await Ids(query => query.Where("state", CloudOperator.Greater, 1)));
    }

    [Fact]
    public async Task Writes_made_offline_are_sent_after_a_restart()
    {
        var phone = await _cloud.SignedIn();
        phone.Conditions.IsOffline = true;
        // The tasks are kept and not awaited, since they stay open for as long as the device is
        // offline.
        Task[] writes =
        [
            phone.Documents.Write(phone.Own("a", new() { ["at"] = ServerTime.Value })),
            phone.Documents.Write(phone.Own("b", new() { ["x"] = "second" })),
        ];
        // A read does not wait for the connection as a write does; it fails at once.
        Assert.Equal(CloudErrorCode.Unavailable, await Refused(() => phone.ReadOwn("a")));
        // The text of the later write in the device's own file tells that the waiting writes are
        // stored, which must be so before the restart.
        await Eventually(() => Task.FromResult(File.ReadAllText(Path.Combine(_cloud.Folder, "phone", "cloud-device.json")).Contains("second")));
        Assert.DoesNotContain(writes, write => write.IsCompleted);

        // The first device stays offline to the end, so whatever arrives was sent by this one from
        // the stored writes. That "at" is a DateTime shows that the request for the server's time
        // survived being stored.
        var restarted = _cloud.Device();
        await Eventually(async () => await restarted.ReadOwn("a") is { } fields && fields["at"] is DateTime);
        await Eventually(async () => await restarted.ReadOwn("b") is not null);
    }

    [Fact]
    public async Task A_document_shows_what_is_on_its_way_as_pending()
    {
        var phone = await _cloud.SignedIn();
        phone.Conditions.Delay = TimeSpan.FromSeconds(2);
        var path = $"nimbal_users/{phone.Id()}/wallets";
        var write = phone.Documents.Write(phone.Own("a", new() { ["x"] = 1, ["at"] = ServerTime.Value }));
        // By the second call the write is on its way. Only then is the delay taken away, so that
        // the reads below are quick while the write still waits for its two seconds.
        await Eventually(() => Task.FromResult(phone.Conditions.Calls == 2));
        phone.Conditions.Delay = TimeSpan.Zero;

        var pending = (await phone.Documents.Get(path, "a"))!;
        // The device shows its own values straight away, but the server's time is not known yet
        // and reads as null.
        Assert.Equal((true, 1L, null), (pending.HasPendingWrites, pending.Fields["x"], pending.Fields["at"]));

        await write;
        Assert.False((await phone.Documents.Get(path, "a"))!.HasPendingWrites);
        Assert.True((await phone.Documents.Get(path, "a", CloudReadSource.Cache))!.IsFromCache);
    }

    [Fact]
    public async Task A_write_whose_answer_was_lost_is_applied_once()
    {
        var phone = await _cloud.SignedIn();
        // With afterwards the call takes effect and only its answer fails, so the device has to
        // send the write again without knowing that it arrived.
        phone.Conditions.FailAtCall(1, CloudErrorCode.Unavailable, afterwards: true);
        var write = phone.Documents.Write(phone.Own("a", new() { ["balance"] = 5 }));
        await Eventually(() => Task.FromResult(phone.Conditions.Calls == 2));
        await Eventually(async () => await phone.Documents.Get($"nimbal_users/{phone.Id()}/wallets", "a") is { HasPendingWrites: false });
        // Another value is put on top once nothing is pending. If the repeated write were applied
        // again after this, the balance would return to 5.
        await phone.WriteAsServer(phone.Own("a", new() { ["balance"] = 9 }));
        await write;

        Assert.Equal(9L, (await phone.ReadOwn("a"))!["balance"]);
    }

    [Fact]
    public async Task Only_the_nth_call_fails()
    {
        var phone = await _cloud.SignedIn();
        // The count starts here: the first write below is call one and passes, the second is call
        // two. Its error reaches the caller, whereas the Unavailable of the test above leads to
        // another try.
        phone.Conditions.FailAtCall(2);
        await phone.Documents.Write(phone.Own("a", new() { ["x"] = 1 }));
        Assert.Equal(CloudErrorCode.Internal, await Refused(() => phone.Documents.Write(phone.Own("a", new() { ["x"] = 2 }))));
        Assert.Equal(1L, (await phone.ReadOwn("a"))!["x"]);
    }

    [Fact]
    public async Task Devices_that_write_at_the_same_time_lose_nothing()
    {
        var devices = new[] { await _cloud.SignedIn("a"), await _cloud.SignedIn("b"), await _cloud.SignedIn("c") };
        // Sixty writes go into one shared folder at once. A device that stored an outdated state
        // of it would wipe out documents of the others, and a count would fall below 20.
        await Task.WhenAll(devices.SelectMany(device =>
            Enumerable.Range(0, 20).Select(i => device.Documents.Write(device.Own($"{i}", new() { ["i"] = i })))));

        foreach (var device in devices)
            Assert.Equal(20, (await device.Documents.Query(new CloudQuery($"nimbal_users/{device.Id()}/wallets"))).Count);
    }

    [Fact]
    public async Task Players_with_a_data_folder_each_meet_in_the_cloud_that_is_named()
    {
        var before = PlayerData.Folder;
        // The variable and PlayerData.Folder hold for the whole process, so both are put back in
        // the finally block, even when an assertion fails.
        Environment.SetEnvironmentVariable("KESTROVA_CLOUD", Path.Combine(_cloud.Folder, "town"));
        try
        {
            var (ada, bob) = (await Enter("ada"), await Enter("bob"));
            await ada.Documents.Write(new CloudWrite("nimbal_users", ada.Id(), new Dictionary<string, object?> { ["name"] = "Ada" }));
            Assert.NotEqual(ada.Id(), bob.Id());
            Assert.Single(await bob.Documents.Query(new("nimbal_users")));
        }
        finally
        {
            Environment.SetEnvironmentVariable("KESTROVA_CLOUD", null);
            PlayerData.Folder = before;
        }

        async Task<LocalCloud> Enter(string name)
        {
            // The folder must be set before the device is made, since it decides which player the
            // device belongs to.
            PlayerData.Folder = Path.Combine(_cloud.Folder, name);
            var device = LocalCloud.OfThisPlayer();
            await device.Accounts.SignInAnonymously();
            return device;
        }
    }

    [Fact]
    public async Task A_damaged_cloud_file_is_set_aside()
    {
        await _cloud.SignedIn();
        var shared = Path.Combine(_cloud.Folder, "shared");
        // JSON that breaks off in the middle, as after an interrupted write. The sign-in before it
        // has created the folder.
        await File.WriteAllTextAsync(Path.Combine(shared, "cloud.json"), "{ \"Accounts\": ");

        var tablet = await _cloud.SignedIn("tablet");
        await tablet.Documents.Write(tablet.Own("a", new() { ["x"] = 1 }));
        // One file is set aside, although the tablet used the cloud more than once after the
        // damage.
        Assert.Single(Directory.GetFiles(shared, "*.damaged-*"));
    }

    private static async Task Eventually(Func<Task<bool>> condition)
    {
        // Tries 3000 times with 10 ms between, so it gives up after 30 seconds at the earliest. An
        // exception from the condition is not caught and ends the test at once.
        for (var i = 0; i < 3000; i++)
        {
            if (await condition())
                return;
            await Task.Delay(10);
        }

        Assert.Fail("It never happened");
    }

    [Fact]
    public async Task Files_from_before_a_list_was_added_are_read()
    {
        await _cloud.SignedIn();
        foreach (var file in Directory.GetFiles(_cloud.Folder, "*.json", SearchOption.AllDirectories))
        {
            // Takes out members whose value is an empty list or object, then the comma left before
            // a closing brace: {"A":5,"B":[],"C":{}} becomes {"A":5,} and then {"A":5}. The
            // pattern allows no space after the colon, so it relies on compact JSON.
            var text = Regex.Replace(File.ReadAllText(file), @"""\w+"":(\[\]|\{\}),?", "");
            File.WriteAllText(file, text.Replace(",}", "}", StringComparison.Ordinal));
        }

        // No new sign-in: the account itself has to be read from the thinned-out files before Own
        // can use it.
        var device = _cloud.Device();
        await device.Documents.Write(device.Own("lightbulbs", new() { ["balance"] = 5L }));

        Assert.Equal(5L, (await device.ReadOwn("lightbulbs"))!["balance"]);
    }
}
