/*
 * Returns an empty name for every division; LeagueViewModelMapper and
 * PlayerLeagueOverviewViewModelMapper pass Division along beside it.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LeagueDivisionNameMapper : ILeagueDivisionNameMapper
{
    public static ILeagueDivisionNameMapper Default { get; } = new LeagueDivisionNameMapper();

    public string Map(DivisionType division) => string.Empty;
}
