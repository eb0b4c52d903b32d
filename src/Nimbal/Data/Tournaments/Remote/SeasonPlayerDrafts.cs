/*
 * Builds the drafts for a season's player documents. The overload for a whole profile starts from
 * the one that takes ids and statistics, then adds the player's own fields. A deletion calls the
 * smaller one directly, so whatever is put there is written on deletion as well.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>Writes into the document that a season's other players see. What a draft leaves out stays as it is.</summary>
internal sealed class SeasonPlayerDrafts(
    ICloudStorage cloudStorage, IPropertyValueToDocumentValueSerializer propertyValueSerializer)
{
    public IDocumentDraft Create(string userId, string seasonId, IEnumerable<UserGameStatisticsItem> statistics)
    {
        var draft = cloudStorage.CreateDocumentDraft(
            TournamentsSeasonsPlayersScheme.GetCollectionPath(), TournamentsSeasonsPlayersScheme.GetDocumentId(userId, seasonId));
        // Set in each draft, so deletions move this time too.
        draft.SetValue(TournamentsSeasonsPlayersScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp);
        // The path goes down to game and property, so writing one score leaves the player's other
        // scores in place.
        foreach (var (_, gameId, (propertyId, value)) in statistics)
        {
            draft.SetValue(
                [TournamentsSeasonsPlayersScheme.GameStatistics, gameId, propertyId], propertyValueSerializer.Serialize(value));
        }

        return draft;
    }

    public IDocumentDraft Create(TournamentPlayerProfile profile, bool invalidateJoinedAt)
    {
        var (player, _, tournamentId, seasonId) = profile.TournamentPlayer;
        var draft = Create(player.UserId, seasonId, profile.UserGameStatistics);
        SetText(TournamentsSeasonsPlayersScheme.UserId, player.UserId);
        SetText(TournamentsSeasonsPlayersScheme.Name, player.Name);
        SetText(TournamentsSeasonsPlayersScheme.Avatar, player.Avatar);
        SetText(TournamentsSeasonsPlayersScheme.Country, player.Country);
        SetText(TournamentsSeasonsPlayersScheme.TournamentId, tournamentId);
        SetText(TournamentsSeasonsPlayersScheme.SeasonId, seasonId);
        // Left out on ordinary updates. The group of a leaderboard is chosen by this time, so
        // resetting it can move the player to another group.
        if (invalidateJoinedAt)
            draft.SetValue(TournamentsSeasonsPlayersScheme.JoinedAt, FirebaseCloudTime.ServerTimestamp);
        return draft;

        // An empty text is not written: a profile with an empty avatar keeps the avatar already
        // stored. An avatar therefore cannot be cleared this way.
        void SetText(string field, string text) => draft.SetValueIf(field, text, text.Length > 0);
    }
}
