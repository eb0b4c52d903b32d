using System.Globalization;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc cref="IZandleIllustrationsRepository" />
public sealed class ZandleIllustrationsRepository : IllustrationsRepository, IZandleIllustrationsRepository
{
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
        return [page with { Description = page.Description.Replace("{n}", level.ToString(CultureInfo.InvariantCulture)) }];
    }
}
