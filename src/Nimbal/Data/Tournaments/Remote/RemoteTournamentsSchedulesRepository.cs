/*
 * Reads the tournament schedules from the cloud, either the whole collection or one document by
 * its id. Both ways start from CreateQuery and share Read, which puts a default in place of each
 * missing field, so an incomplete document still gives a schedule.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>A schedule as the cloud has it; dirty when the server has not confirmed it.</summary>
public readonly record struct RemoteTournamentSchedule(TournamentSchedule Schedule, bool IsDirty);

/// <summary>The schedules, which only the server writes.</summary>
public interface IRemoteTournamentsSchedulesRepository
{
    /// <summary>
    /// Inactive schedules are included, as the query has no filter; IsActive on the schedule tells
    /// them apart.
    /// </summary>
    Task<IReadOnlyList<RemoteTournamentSchedule>> GetRemoteTournamentSchedules();

    /// <summary>
    /// Gives null when no document has this id.
    /// </summary>
    Task<RemoteTournamentSchedule?> GetRemoteTournamentSchedule(string tournamentId);
}

/// <inheritdoc cref="IRemoteTournamentsSchedulesRepository"/>
public sealed class RemoteTournamentsSchedulesRepository(ICloudStorage cloudStorage) : IRemoteTournamentsSchedulesRepository
{
    public async Task<IReadOnlyList<RemoteTournamentSchedule>> GetRemoteTournamentSchedules()
    {
        var documents = await CreateQuery().Execute();
        return [.. documents.Select(Read)];
    }

    /// <summary>
    /// The tournament id is itself the document id, so this is a direct lookup.
    /// </summary>
    public async Task<RemoteTournamentSchedule?> GetRemoteTournamentSchedule(string tournamentId) =>
        await CreateQuery().DocumentQuery(tournamentId).Execute() is { } document ? Read(document) : null;

    private static RemoteTournamentSchedule Read(IDocument document)
    {
        // Period and duration type are stored as texts. One that is missing or not in the tables
        // becomes Unknown, which does not make the schedule dirty.
        var period = document.GetValue(TournamentsScheme.Period, string.Empty);
        var durationType = document.GetValue(TournamentsScheme.SeasonDurationType, string.Empty);
        var schedule = new TournamentSchedule(
            document.GetValue(TournamentsScheme.Id, string.Empty),
            document.GetValue(TournamentsScheme.IsActive, false),
            document.GetTimestamp(TournamentsScheme.StartDate, 0),
            TournamentDocumentTexts.Periods.GetValue(period, TournamentPeriod.Unknown),
            TournamentDocumentTexts.SeasonDurationTypes.GetValue(durationType, TournamentSeasonDurationType.Unknown),
            document.GetValue(TournamentsScheme.SeasonAnnounceTime, 0),
            document.GetValue(TournamentsScheme.SeasonDuration, 0),
            document.GetValue(TournamentsScheme.SeasonGroupTimeOffset, 0));
        // The tournament id is taken from a field and not from the document's key, so a document
        // found by its id can still lack it. It is then returned as dirty.
        return new(schedule, document.IsDirty() || schedule.TournamentId.Length == 0);
    }

    private IQuery CreateQuery() => cloudStorage.CreateQuery(TournamentsScheme.GetCollectionPath());
}
