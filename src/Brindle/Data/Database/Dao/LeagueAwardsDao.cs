/*
 * Binds AwardsDao to LEAGUES_AWARDS, where LEAGUE_ID names the league that an award belongs to.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class LeagueAwardsDao(ApplicationDatabase database) : AwardsDao<BaseLeagueAwardEntry, LeagueAwardEntry>(
    database, "LEAGUES_AWARDS", "LEAGUE_ID", static award => award.LeagueId, static row => new(row));
