/*
 * Builds the pages that introduce daily challenges, each pairing an image path with localized
 * texts; Page is protected so that subclasses can build theirs the same way.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public class IllustrationsRepository : IIllustrationsRepository
{
    /// <summary>
    /// The list is built anew on each call, so ToText runs each time too.
    /// </summary>
    public List<Illustration> GetDailyChallengesInfo() =>
    [
        Page("Illustrations/daily-challenges-info-1", StringId.DailyChallengesTutorialTitle, StringId.DailyChallengesTutorialMessage1),
        Page("Illustrations/daily-challenges-info-2", StringId.DailyChallengesTutorialTitle, StringId.DailyChallengesTutorialMessage2),
    ];

    protected static Illustration Page(string imagePath, StringId title, StringId description) =>
        new(imagePath, title.ToText(), description.ToText());
}
