/*
 * Passes on the illustrations that the repository holds for the daily challenges, as they come; an
 * empty list is not treated apart and an exception reaches the caller.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Finds the pages that explain the daily challenges.</summary>
public interface IGetDailyChallengesInfoFunction
{
    List<Illustration> Execute();
}

/// <inheritdoc />
public sealed class GetDailyChallengesInfoFunction(IIllustrationsRepository illustrationsRepository) : IGetDailyChallengesInfoFunction
{
    public List<Illustration> Execute() => illustrationsRepository.GetDailyChallengesInfo();
}
