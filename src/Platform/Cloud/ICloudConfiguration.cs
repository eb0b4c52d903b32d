namespace Kestrova.Platform.Cloud;

/// <summary>The values by which a published game is tuned from the cloud.</summary>
public interface ICloudConfiguration
{
    /// <summary>Every value by its key. What was fetched less than that time ago may be answered again.</summary>
    Task<IReadOnlyDictionary<string, string>> Fetch(TimeSpan cacheExpiration);
}
