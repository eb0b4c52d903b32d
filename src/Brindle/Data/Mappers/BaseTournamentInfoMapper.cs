/*
 * Reduces a tournament preview to its id and name, a missing name becoming empty text.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseTournamentInfoMapper
{
    public static BaseTournamentInfo Map(TournamentPreviewData tournament) => new(tournament.TourneyId, tournament.TourneyName ?? "");
}
