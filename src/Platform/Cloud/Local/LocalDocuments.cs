/*
 * Reads documents from the server or from what this device has read before, and hands writes to
 * the outbox. A server read takes along the session and that account's unsent batches, then
 * remembers each result for later cache reads. Writes do not touch the remembered documents, which
 * change by reads alone and last as long as this object.
 */
using System.Collections.Concurrent;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>The document side of the local cloud, as one device sees it.</summary>
internal sealed class LocalDocuments(LocalCloud cloud) : ICloudDocuments
{
    /// <summary>
    /// A later read replaces an entry; only a Get that finds nothing on the server removes one.
    /// </summary>
    private readonly ConcurrentDictionary<(string Collection, string Id), CloudDocument> _seen = [];

    public async Task<CloudDocument?> Get(string collection, string id, CloudReadSource source = CloudReadSource.Server)
    {
        CheckPath(collection, id);
        if (source == CloudReadSource.Cache)
            return _seen.GetValueOrDefault((collection, id));
        var documents = await Read(new CloudQuery(collection), id).ConfigureAwait(false);
        if (documents.Count == 0)
            _seen.TryRemove((collection, id), out _);
        return documents.FirstOrDefault();
    }

    public async Task<IReadOnlyList<CloudDocument>> Query(CloudQuery query, CloudReadSource source = CloudReadSource.Server)
    {
        // Only the collection needs checking here; "any" is a valid id that lets the shared check
        // pass.
        CheckPath(query.Collection, "any");
        if (source == CloudReadSource.Server)
            return await Read(query, null).ConfigureAwait(false);
        return QueryRunner.Run(query, _seen.Where(each => each.Key.Collection == query.Collection).ToDictionary(each => each.Key.Id, each => each.Value));
    }

    public Task Write(params IReadOnlyList<CloudWrite> writes)
    {
        // Values are taken over now: the caller may change its own maps afterwards.
        var stored = ToStored(writes);
        // This method is not async, so a bad path or a missing account throws at the call itself,
        // before there is a task to await.
        if (cloud.Accounts.Current is not { } account)
            throw new CloudException(CloudErrorCode.Unauthenticated, "No account is signed in");
        return cloud.Outbox.Add(new PendingBatch(Guid.NewGuid(), account.Id, stored));
    }

    internal static List<StoredWrite> ToStored(IReadOnlyList<CloudWrite> writes) => [.. writes.Select(write =>
    {
        CheckPath(write.Collection, write.Id);
        return new StoredWrite(write.Collection, write.Id, CloudValues.NormalizeMap(write.Fields), write.Merge, write.Condition);
    })];

    private async Task<List<CloudDocument>> Read(CloudQuery query, string? id)
    {
        var session = cloud.Session;
        var pending = cloud.Device.Read(device => device.Pending.FindAll(each => each.AccountId == session?.Account.Id));
        var documents = await cloud.Conditions.Call(() => cloud.Server.Read(session, query, id, pending)).ConfigureAwait(false);
        // Only the remembered copy is marked as cached; the caller receives the server's document
        // unmarked.
        foreach (var document in documents)
            _seen[(query.Collection, document.Id)] = document with { IsFromCache = true };
        return documents;
    }

    private static void CheckPath(string collection, string id)
    {
        // A collection path has an odd number of parts, as collections and documents alternate:
        // "a/b/c" passes, "a/b" names a document and is refused, and "a//c" fails on its empty
        // part.
        var parts = collection.Split('/');
        if (parts.Length % 2 == 0 || Array.Exists(parts, string.IsNullOrEmpty) || string.IsNullOrEmpty(id) || id.Contains('/'))
            throw new CloudException(CloudErrorCode.InvalidArgument, $"'{collection}/{id}' is no document path");
    }
}
