/*
 * Lists the playing tips in a fixed order, each a title and a text looked up by StringId. The
 * texts are looked up anew at each call, so nothing here keeps an earlier wording.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class GameAdvicesRepository : IGameAdvicesRepository
{
    public List<GameAdvice> GetAdvices() =>
    [
        Advice(StringId.AdviceDoublesTitle, StringId.AdviceDoublesText),
        Advice(StringId.AdviceHeavyTitle, StringId.AdviceHeavyText),
        Advice(StringId.AdviceVarietyTitle, StringId.AdviceVarietyText),
        Advice(StringId.AdviceWatchTitle, StringId.AdviceWatchText),
        Advice(StringId.AdviceSpinnerTitle, StringId.AdviceSpinnerText),
    ];

    private static GameAdvice Advice(StringId title, StringId text) => new(title.ToText(), text.ToText());
}
