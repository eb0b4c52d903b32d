using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Analytics;

/// <summary>Event names that belong to single places of the game.</summary>
public static class AnalyticsEvents
{
    /// <summary>Ads that tell how well the game reaches new players.</summary>
    public static class Ua
    {
        public const string ShowInterstitialOnStageEnd = "show_interstitial_on_stage_end";
        public const string CloseInterstitialOnStageEnd = "close_interstitial_on_stage_end";
        public const string ShowInterstitialOnGameEnd = "show_interstitial_on_game_end";
        public const string CloseInterstitialOnGameEnd = "close_interstitial_on_game_end";

        /// <summary>
        /// Adds a numbered twin to each counted event whose next ad is one of the given ones: the third ad of a device
        /// is also reported under a name that begins with "3_".
        /// </summary>
        public static List<CustomAdEvent> AddCumulativeAdEvents(
            IPlayerPrefsRepository playerPrefsRepository, List<CustomAdEvent> events, List<int> trackedCounterValues)
        {
            List<CustomAdEvent> result = [.. events];
            foreach (var counted in events.Where(static custom => custom.IsCumulative))
            {
                var next = playerPrefsRepository.GetEventsCount(counted.OnAdOpenEvent ?? string.Empty) + 1;
                if (trackedCounterValues.Contains(next))
                    result.Add(new($"{next}_{counted.OnAdOpenEvent}", $"{next}_{counted.OnAdCloseEvent}", isCumulative: false));
            }

            return result;
        }
    }
}
