using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class TournamentAwardsDao(ApplicationDatabase database) : AwardsDao<BaseTournamentAwardEntry, TournamentAwardEntry>(
    database, "TOURNAMENTS_AWARDS", "TOURNAMENT_ID", static award => award.TournamentId, static row => new(row))
{
    /// <summary>Deletes what belongs to tournaments that are not known any more.</summary>
    public void DeleteOfForgottenTournaments() =>
        DB.Execute("DELETE FROM TOURNAMENTS_AWARDS WHERE TOURNAMENT_ID NOT IN (SELECT ID FROM TOURNAMENTS);");
}
