/*
 * Builds the draft of one season result, shared by the repositories of results and of player
 * profiles so that both write it alike.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>Writes into the document of a player's season result.</summary>
internal static class SeasonResultDrafts
{
    public static IDocumentDraft Create(ICloudStorage cloudStorage, TournamentPlayerResult result, bool invalidateCreatedAt)
    {
        var state = TournamentDocumentTexts.PlayerResultStates.GetText(result.State);
        // The season id is the document id inside the user's collection, so a user has one result
        // per season and a second write reaches the same document.
        var draft = cloudStorage.CreateDocumentDraft(
            UsersTournamentsSeasonsResultsScheme.GetCollectionPath(result.UserId), result.TournamentSeasonId);
        draft.SetValue(UsersTournamentsSeasonsResultsScheme.OwnerId, result.UserId);
        draft.SetValue(UsersTournamentsSeasonsResultsScheme.TournamentId, result.TournamentId);
        draft.SetValue(UsersTournamentsSeasonsResultsScheme.SeasonId, result.TournamentSeasonId);
        draft.SetValue(UsersTournamentsSeasonsResultsScheme.State, state);
        draft.SetValue(UsersTournamentsSeasonsResultsScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp);
        // Without the flag CreatedAt is absent from the draft. The times held in the result itself
        // are not written in either case.
        if (invalidateCreatedAt)
            draft.SetValue(UsersTournamentsSeasonsResultsScheme.CreatedAt, FirebaseCloudTime.ServerTimestamp);
        return draft;
    }
}
