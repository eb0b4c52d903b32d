/*
 * Keeps the known tournaments, found by id or by type, where a type shared by several gives just
 * one of them, in no set order. Their players and awards lie in tables of other DAOs, which this
 * one does not touch.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class TournamentsDao(ApplicationDatabase database) : DataAccessObject(database)
{
    public TournamentEntry? SelectTournamentById(string tournamentId) =>
        SelectFirst(static row => new TournamentEntry(row), "SELECT * FROM TOURNAMENTS WHERE ID = ? LIMIT 1;", tournamentId);

    /// <param name="tournamentClass">As the server names it.</param>
    public TournamentEntry? SelectTournamentByClass(string? tournamentClass) =>
        SelectFirst(static row => new TournamentEntry(row), "SELECT * FROM TOURNAMENTS WHERE TYPE = ? LIMIT 1;", tournamentClass);

    /// <summary>
    /// To swap the list, delete, insert the new tournaments, and only then call
    /// DeleteOfForgottenTournaments on the other DAOs. With A and B stored and B and C new, that
    /// removes just A's rows; called before the insert, it would remove everybody's.
    /// </summary>
    public void Delete() => DB.Execute("DELETE FROM TOURNAMENTS;");

    public void InsertTournament(TournamentEntry tournament) => DB.Execute(
        """
        REPLACE INTO TOURNAMENTS(ID, NAME, TYPE, GROUP_QUANTITY, PERIOD, START_DATE, END_DATE, PLAYER_PARTICIPATING, TARGET)
        VALUES(?,?,?,?,?,?,?,?,?);
        """,
        tournament.Id, tournament.Name, tournament.Type, tournament.GroupQuantity, tournament.Period, tournament.StartDate, tournament.EndDate,
        tournament.PlayerParticipating, tournament.Target);

    public void InsertTournaments(IEnumerable<TournamentEntry> entries)
    {
        foreach (var entry in entries)
            InsertTournament(entry);
    }
}
