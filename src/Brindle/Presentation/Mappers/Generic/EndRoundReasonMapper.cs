/*
 * Explains in the player's language why a round ended. The winning score is formatted into the
 * WinScoreReached text alone, and a reason without its own case reads as a blocked round.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class EndRoundReasonMapper : IEndRoundReasonMapper
{
    public static IEndRoundReasonMapper Default { get; } = new EndRoundReasonMapper();

    public string Map(EndRoundReasonVariant reason, int winScore) => reason switch
    {
        EndRoundReasonVariant.WinScoreReached => StringId.TableWinScoreReachedText.ToText(winScore),
        EndRoundReasonVariant.Domino => StringId.TableHandEmptyText.ToText(),
        _ => StringId.TableRoundBlockedText.ToText(),
    };
}
