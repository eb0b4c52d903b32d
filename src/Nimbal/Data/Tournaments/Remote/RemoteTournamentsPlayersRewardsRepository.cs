/*
 * Loads and stores what players have won, with one document for each leaderboard of a season in
 * the user's own collection. A read takes the whole collection and rebuilds each entry in Read,
 * which hands the nested reward maps to DeserializeRemoteReward. A write leaves the shape of the
 * document to SeasonRewardDrafts, so the field names and the optional keys there must stay in step
 * with the reading here.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>The rewards of a place as the cloud has them; dirty when the server has not confirmed them or an id is missing.</summary>
public readonly record struct RemotePlainTournamentPlayerRewards(
    PlainTournamentPlayerRewards PlainTournamentPlayerRewards, bool IsDirty);

/// <summary>What a player has won, one document for each leaderboard of a season.</summary>
public interface IRemoteTournamentsPlayersRewardsRepository
{
    Task<IReadOnlyList<RemotePlainTournamentPlayerRewards>> GetRemoteTournamentPlayerRewards(string userId);

    /// <summary>Replaces the stored documents whole.</summary>
    Task CreateOrUpdateRemoteTournamentPlayerRewards(IEnumerable<PlainTournamentPlayerRewards> listOfPlainTournamentPlayerRewards);
}

/// <inheritdoc cref="IRemoteTournamentsPlayersRewardsRepository"/>
public sealed class RemoteTournamentsPlayersRewardsRepository(ICloudStorage cloudStorage)
    : IRemoteTournamentsPlayersRewardsRepository
{
    /// <summary>
    /// No filter is set, so the list spans the user's seasons and leaderboards.
    /// </summary>
    public async Task<IReadOnlyList<RemotePlainTournamentPlayerRewards>> GetRemoteTournamentPlayerRewards(string userId)
    {
        var documents = await cloudStorage
            .CreateQuery(UsersTournamentsSeasonsRewardsScheme.GetCollectionPath(userId))
            .Execute();
        return [.. documents.Select(Read)];
    }

    /// <summary>
    /// The user comes from each entry, so one call may cover several users.
    /// </summary>
    public async Task CreateOrUpdateRemoteTournamentPlayerRewards(
        IEnumerable<PlainTournamentPlayerRewards> listOfPlainTournamentPlayerRewards) =>
        await cloudStorage.WriteInParts(listOfPlainTournamentPlayerRewards.Select(
            rewards => SeasonRewardDrafts.Create(cloudStorage, rewards)));

    private static RemotePlainTournamentPlayerRewards Read(IDocument document)
    {
        // A document without the list gives an entry with its place and no rewards.
        var maps = document.GetValue<List<Dictionary<string, object?>>>(UsersTournamentsSeasonsRewardsScheme.Rewards, []);
        var rewards = new PlainTournamentPlayerRewards(
            GetText(UsersTournamentsSeasonsRewardsScheme.OwnerId),
            GetText(UsersTournamentsSeasonsRewardsScheme.TournamentId),
            GetText(UsersTournamentsSeasonsRewardsScheme.SeasonId),
            GetText(UsersTournamentsSeasonsRewardsScheme.GameId),
            GetText(UsersTournamentsSeasonsRewardsScheme.GamePropertyId),
            document.GetValue(UsersTournamentsSeasonsRewardsScheme.Place, 0),
            maps.ConvertAll(DeserializeRemoteReward),
            document.GetTimestamp(UsersTournamentsSeasonsRewardsScheme.ReceivedAt, 0));
        // These five ids say which leaderboard the entry belongs to; if one is empty the entry is
        // dirty. Place and time are not checked and fall back to 0.
        string[] ids = [rewards.UserId, rewards.TournamentId, rewards.TournamentSeasonId, rewards.GameId, rewards.GamePropertyId];
        return new(rewards, document.IsDirty() || ids.Contains(string.Empty));

        string GetText(string field) => document.GetValue(field, string.Empty);
    }

    /// <summary>
    /// Type and amount are read with the indexer, which throws KeyNotFoundException if the key is
    /// absent, so each map must have both. The catalog item and currency ids are optional, because
    /// the writer leaves out empty ones, and they come back as empty strings.
    /// </summary>
    private static PlainReward DeserializeRemoteReward(Dictionary<string, object?> map) => new(
        TournamentDocumentTexts.RewardTypes.GetValue(CloudValues.To<string>(map[RewardsScheme.RewardType]), RewardType.Unknown),
        map.GetValueOrDefault(RewardsScheme.CatalogItemId) as string ?? string.Empty,
        map.GetValueOrDefault(RewardsScheme.CurrencyId) as string ?? string.Empty,
        CloudValues.To<int>(map[RewardsScheme.Amount]));
}
