/*
 * Extends PostAttributionDataFunction with two play counters for the ads service. The base class
 * gets the five shared repositories, while the player preferences stay here, as only the override
 * needs them.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Also tells the ads how much the player has played.</summary>
public sealed class PostBrindleAttributionDataFunction(
    ICommonAnalyticsEventsRepository analyticsEvents,
    IAppsflyerRepository appsflyer,
    IFirebaseRepository firebase,
    IConfigRepository config,
    IAdsRepository ads,
    IBrindlePlayerPrefsRepository playerPrefs) : PostAttributionDataFunction(analyticsEvents, appsflyer, firebase, config, ads)
{
    public PostBrindleAttributionDataFunction() : this(
        new CommonAnalyticsEventsRepository(),
        new AppsflyerRepository(),
        new FirebaseRepository(),
        new BrindleConfigRepository(),
        new AppodealAdsRepository(),
        new BrindlePlayerPrefsRepository())
    {
    }

    /// <summary>
    /// Both counters are read at the time of this call, so rounds that RoundEndHandlerFunction
    /// counts later reach the ads only with another call.
    /// </summary>
    protected override void OnPostAttributionData()
    {
        AdsRepository.SetUserProperty(BrindleEvents.Args.GamesPlayed, playerPrefs.GamesPlayed);
        AdsRepository.SetUserProperty(BrindleEvents.Args.RoundsPlayed, playerPrefs.RoundsPlayed);
    }
}
