/*
 * Looks up single seasons of a tournament: by id, by a set of states, or the latest one that has a
 * state. The three lookups differ in their query alone and share Read, which maps the stored state
 * and dates. Each of them gives null when nothing fits.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>A season as the cloud has it; dirty when the server has not confirmed it, or not decided its state.</summary>
public readonly record struct RemoteTournamentSeason(TournamentSeason Season, bool IsDirty);

/// <summary>The seasons, which only the server writes.</summary>
public interface IRemoteTournamentsSeasonsRepository
{
    Task<RemoteTournamentSeason?> GetRemoteTournamentSeason(string seasonId);

    /// <summary>
    /// Several seasons may fit, but one is returned.
    /// </summary>
    Task<RemoteTournamentSeason?> GetRemoteTournamentSeason(string tournamentId, IEnumerable<TournamentSeasonState> states);

    Task<RemoteTournamentSeason?> GetLastRemoteTournamentSeason(string tournamentId);
}

/// <inheritdoc cref="IRemoteTournamentsSeasonsRepository"/>
public sealed class RemoteTournamentsSeasonsRepository(ICloudStorage cloudStorage) : IRemoteTournamentsSeasonsRepository
{
    public async Task<RemoteTournamentSeason?> GetRemoteTournamentSeason(string seasonId) =>
        await CreateQuery().DocumentQuery(seasonId).Execute() is { } document ? Read(document) : null;

    public async Task<RemoteTournamentSeason?> GetRemoteTournamentSeason(
        string tournamentId, IEnumerable<TournamentSeasonState> states)
    {
        // The filter compares stored texts, so the states are translated first and repeats
        // dropped.
        var texts = states.Select(TournamentDocumentTexts.SeasonStates.GetText).Distinct().ToList();
        var documents = await CreateQuery()
            .WhereEqualTo(TournamentsSeasonsScheme.TournamentId, tournamentId)
            .WhereIn(TournamentsSeasonsScheme.State, texts)
            .Execute();
        // The first document is taken. The query sets no order, so a caller should pass states
        // that single out one season.
        return documents is [var document, ..] ? Read(document) : null;
    }

    /// <summary>The newest season may not have a state yet; then the one before it is the last.</summary>
    public async Task<RemoteTournamentSeason?> GetLastRemoteTournamentSeason(string tournamentId)
    {
        // Two documents are enough as long as just the newest can lack a state. If season 7 has
        // None and season 6 is Completed, season 6 is returned; if both have None, the answer is
        // null.
        var documents = await CreateQuery()
            .WhereEqualTo(TournamentsSeasonsScheme.TournamentId, tournamentId)
            .OrderByDescending(TournamentsSeasonsScheme.Index)
            .Limit(2)
            .Execute();
        // Select is lazy, so the second document is read only if the first has no state.
        foreach (var season in documents.Select(Read))
        {
            // Only the explicit None is passed over. A missing or unfamiliar text is read as
            // Unknown, and such a season can be returned.
            if (season.Season.State != TournamentSeasonState.None)
                return season;
        }

        return null;
    }

    private static RemoteTournamentSeason Read(IDocument document)
    {
        var state = document.GetValue(TournamentsSeasonsScheme.State, string.Empty);
        var season = new TournamentSeason(
            document.GetValue(TournamentsSeasonsScheme.Id, string.Empty),
            document.GetValue(TournamentsSeasonsScheme.Index, 0),
            document.GetValue(TournamentsSeasonsScheme.TournamentId, string.Empty),
            TournamentDocumentTexts.SeasonStates.GetValue(state, TournamentSeasonState.Unknown),
            document.GetValue(TournamentsSeasonsScheme.GroupTimeOffset, 0),
            document.GetTimestamp(TournamentsSeasonsScheme.AnnounceDate, 0),
            document.GetTimestamp(TournamentsSeasonsScheme.StartDate, 0),
            document.GetTimestamp(TournamentsSeasonsScheme.EndDate, 0));
        // None means the server has yet to decide, and TournamentEntryTexts has no id to store it
        // under. Unknown does not make a season dirty.
        return new(season, document.IsDirty() || season.State == TournamentSeasonState.None);
    }

    private IQuery CreateQuery() => cloudStorage.CreateQuery(TournamentsSeasonsScheme.GetCollectionPath());
}
