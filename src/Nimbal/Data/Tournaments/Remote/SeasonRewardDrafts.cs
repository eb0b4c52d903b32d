/*
 * Builds the draft for the rewards of one leaderboard, turning each reward into a map that
 * RemoteTournamentsPlayersRewardsRepository can read back. Create sets the fields of the document
 * and SerializeRemoteReward the maps nested in it.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>Writes into the document of what a player won in one leaderboard of a season.</summary>
internal static class SeasonRewardDrafts
{
    /// <summary>Replaces what is stored of that leaderboard.</summary>
    public static IDocumentDraft Create(ICloudStorage cloudStorage, PlainTournamentPlayerRewards rewards)
    {
        // Season, game and property together form the id, so two leaderboards of one season do not
        // share a document.
        var draft = cloudStorage.CreateDocumentDraft(
            UsersTournamentsSeasonsRewardsScheme.GetCollectionPath(rewards.UserId),
            UsersTournamentsSeasonsRewardsScheme.GetDocumentId(rewards.TournamentSeasonId, rewards.GameId, rewards.GamePropertyId));
        // The draft is meant to stand for the whole document, so each field worth keeping must be
        // set below.
        draft.OverwriteExistingDocument = true;
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.OwnerId, rewards.UserId);
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.TournamentId, rewards.TournamentId);
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.SeasonId, rewards.TournamentSeasonId);
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.GameId, rewards.GameId);
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.GamePropertyId, rewards.GamePropertyId);
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.Place, rewards.Place);
        // The server's time is taken at each write, so storing the same rewards again moves it;
        // the time held in the rewards is ignored.
        draft.SetValue(UsersTournamentsSeasonsRewardsScheme.ReceivedAt, FirebaseCloudTime.ServerTimestamp);
        // RewardTypes has no text for Unknown, so those rewards are filtered out before
        // serializing. Of Currency, Unknown and CatalogItem two maps are stored, in that order.
        draft.SetValue(
            UsersTournamentsSeasonsRewardsScheme.Rewards,
            rewards.Rewards.Where(reward => reward.RewardType != RewardType.Unknown).Select(SerializeRemoteReward).ToList());
        return draft;
    }

    private static Dictionary<string, object?> SerializeRemoteReward(PlainReward reward)
    {
        var map = new Dictionary<string, object?>
        {
            [RewardsScheme.RewardType] = TournamentDocumentTexts.RewardTypes.GetText(reward.RewardType),
            [RewardsScheme.Amount] = reward.Amount,
        };
        // An empty id leaves its key out, and the reader turns a missing key back into an empty
        // string.
        if (reward.CatalogItemId.Length > 0)
            map[RewardsScheme.CatalogItemId] = reward.CatalogItemId;
        if (reward.CurrencyId.Length > 0)
            map[RewardsScheme.CurrencyId] = reward.CurrencyId;
        return map;
    }
}
