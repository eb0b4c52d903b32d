/*
 * Checks that the local analytics keep a bounded number of events in memory and a bounded amount
 * on disk, and that a service's key is not written.
 */
using Kestrova.Engine;
using Kestrova.Platform.Analytics;

namespace Kestrova.Platform.Tests.Analytics;

public class LocalAnalyticsTests
{
    [Fact]
    public void What_services_are_told_stays_on_the_device_within_bounds_and_without_their_keys()
    {
        var folder = Directory.CreateTempSubdirectory("zandle-analytics-").FullName;
        // The second run starts on the first one's files, so the size limit has to hold across
        // restarts.
        for (var run = 1; run <= 2; run++)
        {
            using var host = new HeadlessHost(dataFolder: folder);
            var analytics = (LocalAnalytics)AnalyticsPlatform.Device;
            analytics.Start(AnalyticsService.AppMetrics, "secret-key");
            // The text holds a line break, a bar and a non-ASCII letter, which the storage has to
            // cope with.
            for (var i = 0; i < 4000; i++)
                analytics.Collect(AnalyticsService.Cloud, $"event_{run}_{i}", new Dictionary<string, object> { ["text"] = "a\n|ü" });
            Assert.Equal("event_" + run + "_3999", analytics.Events.Last().Name);
            Assert.Equal(500, analytics.Events.Count);
        }

        var files = Directory.GetFiles(folder, "analytics*");
        var text = string.Concat(files.Select(File.ReadAllText));
        Assert.Contains("event_2_3999", text);
        Assert.DoesNotContain("secret-key", text);
        // At most 614,400 bytes, for 8,000 collected events.
        Assert.InRange(files.Sum(static file => new FileInfo(file).Length), 1, 2 * 300 * 1024);
        Directory.Delete(folder, recursive: true);
    }
}
