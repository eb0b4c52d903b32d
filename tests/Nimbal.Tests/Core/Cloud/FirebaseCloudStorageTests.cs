/*
 * Checks the storage layer over the cloud that CloudGame controls: its start-up rules, typed
 * reading of documents, queries, batches, and behaviour on a missing or slow line. Tests build
 * drafts, write them through Storage and read them back, while Conditions decides whether calls
 * fail, wait or are counted. Errors come in two ways: creating a query or draft throws at once,
 * whereas writes and executed queries return a task that fails.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Core.Cloud;

public sealed class FirebaseCloudStorageTests : IDisposable
{
    private readonly CloudGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Nothing_works_before_the_start_and_the_sign_in()
    {
        Assert.Throws<CloudNotInitializedException>(() => _game.Storage.CreateQuery("nimbal_users"));
        _game.Fails<CloudNotInitializedException>(_game.Storage.WriteDocuments([]));

        // Both calls start before either is awaited, so overlapping initializations must each end
        // in success.
        var first = _game.Manager.Initialize();
        var second = _game.Manager.Initialize();
        Assert.True(_game.Wait(first) && _game.Wait(second));
        Assert.Throws<NotAuthorizedInCloudException>(() => _game.Storage.CreateDocumentDraft("nimbal_users", "a"));
        _game.Fails<NotAuthorizedInCloudException>(_game.Storage.WriteDocuments([]));

        _game.SignedIn();
        // With no documents there is nothing to send, so the task must be complete before anyone
        // waits for it.
        Assert.True(_game.Storage.WriteDocuments([]).IsCompletedSuccessfully);
    }

    [Fact]
    public void A_document_comes_back_with_the_types_that_are_asked_for()
    {
        _game.SignedIn();
        var draft = _game.Draft("a", "balance", 7);
        // The cloud fills in this time, so the test can only check that it lies within the last
        // minute.
        draft.SetValue("updated_at", FirebaseCloudTime.ServerTimestamp);
        draft.SetValue("created_at", FirebaseCloudTime.ToCloudTimestamp(1234567890));
        // The array gives a nested path, which is read back below as "stats.classic.best". The
        // number exceeds int.MaxValue (2,147,483,647), so asking for it as an int yields the
        // fallback -1.
        draft.SetValue(["stats", "classic", "best"], 9_000_000_000);
        draft.SetValue("rewards", new List<Dictionary<string, object?>> { new() { ["amount"] = 3 } });
        _game.Wait(_game.Storage.WriteDocument(draft));

        var document = _game.Read("a")!;
        // The type of the fallback decides the type of the result: one stored 7 is read as int,
        // long and double.
        Assert.Equal((7, 7L, 7.0), (document.GetValue("balance", 0), document.GetValue("balance", 0L), document.GetValue("balance", 0.0)));
        Assert.Equal(1234567890, document.GetTimestamp("created_at", 0));
        Assert.InRange(DateTime.UtcNow - document.GetDateTime("updated_at", default), TimeSpan.Zero, TimeSpan.FromMinutes(1));
        // Inside a list nothing converts the numbers, so the int 3 comes back as a long.
        Assert.Equal(3L, document.GetValue<List<Dictionary<string, object?>>>("rewards", [])[0]["amount"]);
        Assert.True(document.HasValue("stats.classic.best") && !document.HasValue("stats.classic.worst") && !document.IsDirty());

        // Neither a missing field nor one of another type is an error.
        Assert.Equal((-1, "none", 5L), (document.GetValue("stats.classic.best", -1), document.GetValue("balance", "none"), document.GetTimestamp("balance", 5)));
        Assert.Null(_game.Read("b"));
    }

    [Fact]
    public void A_query_keeps_clauses_whose_result_was_ignored()
    {
        _game.SignedIn();
        _game.Wait(_game.Storage.WriteDocuments([_game.Draft("a", "x", 1), _game.Draft("b", "x", 2), _game.Draft("c", "x", 3)]));
        var query = _game.Storage.CreateQuery(_game.Wallets);
        // The returned queries are dropped on purpose: each clause must change the query itself.
        // The first leaves a and b, the second removes a, and b remains.
        query.WhereIn("x", [1, 2]);
        query.WhereNotEqualTo("x", 1);

        Assert.Equal("b", Assert.Single(_game.Wait(query.Execute())).GetDocumentId());
    }

    [Fact]
    public void A_batch_holds_500_documents_and_is_written_whole_or_not_at_all()
    {
        _game.SignedIn();
        // One draft more than a batch may hold; the slices below cut it to exactly 500.
        var drafts = Enumerable.Range(0, 501).Select(i => _game.Draft($"{i}", "x", i)).ToList();
        Assert.Equal("Write documents error: 501 is out of supported limit 500!", _game.Fails<IndexOutOfRangeException>(_game.Storage.WriteDocuments(drafts)).Message);

        // The next cloud call fails, and the empty query after it proves that no part of the batch
        // was kept.
        _game.Conditions.FailAtCall(1);
        _game.Fails<CloudException>(_game.Storage.WriteDocuments(drafts[..500]));
        Assert.Empty(_game.Wait(_game.Storage.CreateQuery(_game.Wallets).Execute()));
        _game.Wait(_game.Storage.WriteDocuments(drafts[..500]));
        Assert.Equal(500, _game.Wait(_game.Storage.CreateQuery(_game.Wallets).Execute()).Count);
    }

    [Fact]
    public void Offline_reads_fail_without_a_call_and_writes_arrive_later()
    {
        _game.SignedIn();
        _game.Conditions.IsOffline = true;
        var calls = _game.Conditions.Calls;
        _game.Fails<NetworkNotReachableException>(_game.Storage.CreateQuery(_game.Wallets).Execute());
        _game.Fails<NetworkNotReachableException>(_game.Storage.CreateQuery(_game.Wallets).DocumentQuery("a").Execute());
        Assert.Equal(calls, _game.Conditions.Calls);
        // The write times out for the caller but stays queued, and it is sent once the line is
        // back.
        _game.Fails<TimeoutException>(_game.Storage.WriteDocument(_game.Draft("a", "x", 1)));

        _game.Conditions.IsOffline = false;
        // The queued write can already be read as a dirty document, so only a clean one shows that
        // the cloud has it.
        while (_game.Read("a") is not { } document || document.IsDirty())
            Thread.Sleep(1);
    }

    [Fact]
    public void A_slow_cloud_is_given_up_on()
    {
        _game.SignedIn();
        // These timeouts are static and far below the delay of one second, so both calls give up
        // before the cloud answers.
        FirebaseContext.ReadTimeout = FirebaseContext.WriteTimeout = TimeSpan.FromMilliseconds(50);
        _game.Conditions.Delay = TimeSpan.FromSeconds(1);

        _game.Fails<TimeoutException>(_game.Storage.CreateQuery(_game.Wallets).Execute());
        _game.Fails<TimeoutException>(_game.Storage.WriteDocument(_game.Draft("a", "x", 1)));
    }
}
