namespace Kestrova.Platform.Cloud;

/// <summary>Documents in collections, shared by everybody who may read them.</summary>
public interface ICloudDocuments
{
    Task<CloudDocument?> Get(string collection, string id, CloudReadSource source = CloudReadSource.Server);

    Task<IReadOnlyList<CloudDocument>> Query(CloudQuery query, CloudReadSource source = CloudReadSource.Server);

    /// <summary>
    /// Applies all writes or none. They are queued on the device first, survive a restart there,
    /// and the task ends when the server has answered.
    /// </summary>
    Task Write(params IReadOnlyList<CloudWrite> writes);
}

/// <summary>Who answers a read.</summary>
public enum CloudReadSource
{
    Server,

    /// <summary>What this run has read before, without asking the server.</summary>
    Cache,
}
