/*
 * Builds the illustrated pages for tournaments and the journey: tutorials, rewards and results. A
 * page joins an image path with a title and a message, mostly through the inherited Page helper,
 * which is given text ids. Lists are built anew at each call, so callers may change them.
 */
using System.Globalization;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc cref="IZandleIllustrationsRepository" />
public sealed class ZandleIllustrationsRepository : IllustrationsRepository, IZandleIllustrationsRepository
{
    /// <summary>
    /// The first page carries the tournament's own name and description, which are ready texts, so
    /// it is built directly and not through Page.
    /// </summary>
    public List<Illustration> GetTournamentTutorial(ZandleTournamentInfo info) =>
    [
        new("Tournament/tournament_tutorial_1", info.Name, info.Description),
        Page("Tournament/tournament_tutorial_2", StringId.TournametTutorialTitle, StringId.TournametTutorialMessage1),
        Page("Tournament/tournament_tutorial_3", StringId.TournametTutorialTitle, StringId.TournametTutorialMessage2),
        Page("Tournament/tournament_tutorial_4", StringId.TournametTutorialTitle, StringId.TournametTutorialMessage3),
    ];

    public List<Illustration> GetEmptyTournamentRewards() =>
        [Page("Tournament/tournament_no_rewards", StringId.TournamentCompletedTitle, StringId.TournamentNotCompletedMessage)];

    /// <summary>
    /// The type pattern also fails on null, so results without a reward and those with a currency
    /// give no page. Three results, one of each of these and one catalog item, give one page; the
    /// list can be empty. Rewards for MaxScore get a message of their own.
    /// </summary>
    public List<Illustration> GetTournamentRewards(List<ZandleTournamentPlayerResultReward> results) =>
    [
        .. from result in results
           let reward = result.Reward
           where reward is { Type: ZandleTournamentPlayerRewardType.CatalogItem }
           select Page(
               reward.Path,
               StringId.TournamentCompletedTitle,
               reward.GamePropertyId == GamePropertyId.MaxScore
                   ? StringId.TournamentBestCompletedMessage
                   : StringId.TournamentCompletedMessage),
    ];

    public List<Illustration> GetJourneyTutorial() =>
    [
        Page("Journey/journey_tutorial_1", StringId.JourneyTutorialTitle, StringId.JourneyTutorialMessage1),
        Page("Journey/journey_tutorial_2", StringId.JourneyTutorialTitle, StringId.JourneyTutorialMessage2),
        Page("Journey/journey_tutorial_3", StringId.JourneyTutorialTitle, StringId.JourneyTutorialMessage3),
    ];

    public List<Illustration> GetJourneyResult(int level, bool completed)
    {
        var page = completed
            ? Page("Journey/medal", StringId.JourneyCongratulationsTitle, StringId.JourneyCompletedEventMessage) with { TimerLabel = "" }
            : Page("Journey/banner", StringId.EventCompletedTitle, StringId.EventCompletedMessage) with
            {
                FullWidth = true,
                TimerLabel = StringId.EndedTitle.ToText(),
            };
        // Done after the choice above so that both endings share it. With level 12, "{n}" in the
        // message becomes "12", whatever the device's culture; a message without the mark stays as
        // it is.
        return [page with { Description = page.Description.Replace("{n}", level.ToString(CultureInfo.InvariantCulture)) }];
    }
}
