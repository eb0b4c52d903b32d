using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>What this device's player has reached in a season, by game and property.</summary>
internal sealed class SeasonNumbers(
    IDatabase database,
    IGamesPropertiesRepository properties,
    ILocalTournamentsPlayersGamesStatisticsRepository statistics,
    string userId,
    string tournamentId,
    string seasonId)
    : SyncedNumbers(database, userId, $"season/{seasonId}")
{
    public override IReadOnlyList<SyncedNumber> Read()
    {
        var methods = properties.GetGamesProperties().ToDictionary(property => property.Id, property => property.UpdateMethod);
        return
        [
            .. from row in statistics.Get(UserId, tournamentId, seasonId)
               where LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(row)
               let value = row.GamePropertyValue
               select new SyncedNumber(
                   StatisticsNames.Create(row.TournamentPlayerGameStatisticsItem.StatisticsItem),
                   value.PropertyValue,
                   row.IsDirty ? GetAgreedValue(row) : value.PropertyValue,
                   methods[value.GamePropertyId],
                   row.IsDirty),
        ];
    }

    protected override void Write(string name, PropertyValue value, bool isDirty)
    {
        var item = new TournamentPlayerGameStatisticsItem(StatisticsNames.CreateItem(UserId, name, value), tournamentId, seasonId);
        statistics.AddOrUpdate([LocalTournamentPlayerGameStatisticsItem.CreateChanged(item) with { IsDirty = isDirty }]);
    }

    private PropertyValue GetAgreedValue(LocalTournamentPlayerGameStatisticsItem row) =>
        statistics.GetAgreed(row.TournamentPlayerGameStatisticsItem) is { } agreed
        && LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(agreed)
            ? agreed.GamePropertyValue.PropertyValue
            : new(row.GamePropertyValue.PropertyValue.Type);
}
