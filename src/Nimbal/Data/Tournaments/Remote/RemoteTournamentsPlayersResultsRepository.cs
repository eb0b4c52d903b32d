/*
 * Reads and writes the season results of a user, which lie in a collection of that user's own. A
 * read narrows the collection by season and by state where these are given, then passes each
 * document through Read, which settles the state and checks the ids. A write turns each result
 * into a draft with SeasonResultDrafts, which the repository of player profiles uses too, so both
 * write the same fields.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>A season's result as the cloud has it; dirty when the server has not confirmed it or an id is missing.</summary>
public readonly record struct RemoteTournamentPlayerResult(TournamentPlayerResult TournamentPlayerResult, bool IsDirty);

/// <summary>Whose results are wanted; an empty season and no states mean all of them.</summary>
public readonly record struct GetRemoteTournamentPlayerResultsArgs(
    string UserId, string? SeasonId, IReadOnlyList<TournamentPlayerResultState>? States)
{
    /// <summary>
    /// Null and the empty string both leave the season filter out.
    /// </summary>
    public bool HasSeasonId => !string.IsNullOrEmpty(SeasonId);

    /// <summary>
    /// An empty list counts like null, so WhereIn is not called with nothing to match.
    /// </summary>
    public bool HasStates => States is { Count: > 0 };
}

/// <summary>The results of a player's seasons.</summary>
public interface IRemoteTournamentsPlayersResultsRepository
{
    Task<IReadOnlyList<RemoteTournamentPlayerResult>> GetRemoteTournamentPlayerResults(GetRemoteTournamentPlayerResultsArgs args);

    Task CreateOrUpdateRemoteTournamentPlayerResults(IEnumerable<TournamentPlayerResult> results, bool invalidateCreatedAt);
}

/// <inheritdoc cref="IRemoteTournamentsPlayersResultsRepository"/>
public sealed class RemoteTournamentsPlayersResultsRepository(ICloudStorage cloudStorage)
    : IRemoteTournamentsPlayersResultsRepository
{
    public async Task<IReadOnlyList<RemoteTournamentPlayerResult>> GetRemoteTournamentPlayerResults(
        GetRemoteTournamentPlayerResultsArgs args)
    {
        var query = cloudStorage.CreateQuery(UsersTournamentsSeasonsResultsScheme.GetCollectionPath(args.UserId));
        // The values returned by the Where calls are not used, so the filters rely on the query
        // being changed in place. Both may apply together.
        if (args.HasSeasonId)
            query.WhereEqualTo(UsersTournamentsSeasonsResultsScheme.SeasonId, args.SeasonId);
        if (args.HasStates)
        {
            // The match is on the stored text, before Read adjusts the state, so asking for
            // Pending can also bring a result that Read reports as Processed.
            query.WhereIn(
                UsersTournamentsSeasonsResultsScheme.State,
                args.States!.Select(TournamentDocumentTexts.PlayerResultStates.GetText).Distinct().ToList());
        }

        return [.. (await query.Execute()).Select(Read)];
    }

    /// <summary>
    /// Each result names its own user and so its own collection; the flag holds for the whole
    /// sequence.
    /// </summary>
    public async Task CreateOrUpdateRemoteTournamentPlayerResults(
        IEnumerable<TournamentPlayerResult> results, bool invalidateCreatedAt) =>
        await cloudStorage.WriteInParts(
            results.Select(result => SeasonResultDrafts.Create(cloudStorage, result, invalidateCreatedAt)));

    private static RemoteTournamentPlayerResult Read(IDocument document)
    {
        var text = document.GetValue(UsersTournamentsSeasonsResultsScheme.State, string.Empty);
        var state = TournamentDocumentTexts.PlayerResultStates.GetValue(text, TournamentPlayerResultState.Unknown);
        // A payment on the document outweighs a pending text: pending with a payment is read as
        // Processed, pending without one stays Pending, and Confirmed is left alone either way.
        if (state == TournamentPlayerResultState.Pending && document.HasValue(UsersTournamentsSeasonsResultsScheme.Payment))
            state = TournamentPlayerResultState.Processed;

        var result = new TournamentPlayerResult(
            document.GetValue(UsersTournamentsSeasonsResultsScheme.OwnerId, string.Empty),
            document.GetValue(UsersTournamentsSeasonsResultsScheme.TournamentId, string.Empty),
            document.GetValue(UsersTournamentsSeasonsResultsScheme.SeasonId, string.Empty),
            state,
            document.GetTimestamp(UsersTournamentsSeasonsResultsScheme.CreatedAt, 0),
            document.GetTimestamp(UsersTournamentsSeasonsResultsScheme.UpdatedAt, 0));
        // One empty id of the three is enough. Such a result is still returned, marked dirty, and
        // not dropped.
        var isComplete = result is not ({ UserId: "" } or { TournamentId: "" } or { TournamentSeasonId: "" });
        return new(result, document.IsDirty() || !isComplete);
    }
}
