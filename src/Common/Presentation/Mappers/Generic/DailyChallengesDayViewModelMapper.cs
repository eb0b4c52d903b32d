/*
 * Turns a stored day into what the calendar draws, with its progress scaled by 0.01.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Prepares a day for the calendar.</summary>
public interface IDailyChallengesDayViewModelMapper
{
    DailyChallengesDayViewModel Map(DailyChallengeDay day);
}

/// <inheritdoc />
public sealed class DailyChallengesDayViewModelMapper : IDailyChallengesDayViewModelMapper
{
    /// <summary>
    /// A progress of 50 becomes 0.5; a day without a result gets 0 and counts as not completed.
    /// </summary>
    public DailyChallengesDayViewModel Map(DailyChallengeDay day) =>
        new(day.Id, (day.Result?.Progress ?? 0) * 0.01f, day.IsAvailable, day.Result?.IsCompleted ?? false);
}
