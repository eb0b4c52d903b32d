using System.Globalization;
using Kestrova.Core.Async;
using Kestrova.Core.Extentions;
using Kestrova.Core.Logs;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Data.Firebase;

/// <summary>The calls to the cloud back end. None of them waits longer than it is told to.</summary>
public static class FirebaseApi
{
    public static async Task<bool> CheckAndFixDependenciesAsync(TimeSpan timeout)
    {
        // Beside the frame loop, for the client reads its files first.
        var check = Task.Run(static () => CloudPlatform.Service.CheckAvailability());
        return await Within(check, timeout);
    }

    /// <returns>Nothing when the cloud does not answer in time, or refuses.</returns>
    public static async Task<IReadOnlyDictionary<string, string>> FetchAndApplyRemoteConfigAsync(TimeSpan cacheExpiration, TimeSpan timeout)
    {
        var load = CloudPlatform.Service.Configuration.Fetch(cacheExpiration);
        await load.RealTimeout(timeout);
        if (load.IsCompletedSuccessfully)
            return await load;
        Log.PublicWarning($"Remote config was not fetched: {load.Exception?.InnerException?.Message ?? "no answer"}");
        return new Dictionary<string, string>();
    }

    public static async Task<Uri> CreateDynamicLinkAsync(CreateDynamicLinkForm form, TimeSpan timeout)
    {
        var link = form.Host.AddParameters(form.Args);
        Log.Warning($"Firebase dynamic link preview: {link}");
        var shortLink = await Within(CloudPlatform.Service.Messages.CreateLink(form.UrlPrefix, link), timeout);
        Log.PublicInfo($"Generated short link {shortLink}");
        return shortLink;
    }

    public static void SetUserProperty(string key, string value) => AnalyticsPlatform.Device.Collect(
        AnalyticsService.Cloud, key, new Dictionary<string, object> { ["value"] = value }, AnalyticsKind.UserProperty);

    /// <summary>The service knows whole 64-bit numbers, floating-point numbers and texts; everything else becomes a text.</summary>
    public static void LogEvent(string eventName, Dictionary<string, object>? args) => AnalyticsPlatform.Device.Collect(
        AnalyticsService.Cloud,
        eventName,
        args?.ToDictionary(static arg => arg.Key, static arg => arg.Value is double or long ? arg.Value : Convert.ToString(arg.Value, CultureInfo.InvariantCulture) ?? string.Empty));

    private static async Task<T> Within<T>(Task<T> task, TimeSpan timeout)
    {
        await task.RealTimeout(timeout);
        return task.IsCompleted ? await task : throw new TimeoutException("The cloud back end does not answer");
    }
}
