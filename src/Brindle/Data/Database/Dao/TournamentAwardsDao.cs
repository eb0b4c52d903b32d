using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class TournamentAwardsDao(ApplicationDatabase database) : AwardsDao<BaseTournamentAwardEntry, TournamentAwardEntry>(
    database, "TOURNAMENTS_AWARDS", "TOURNAMENT_ID", static award => award.TournamentId, static row => new(row));
