/*
 * Writes a player's statistics for a season to the cloud as one document. SeasonPlayerDrafts
 * builds the draft, the given revision is applied to it, and the cloud storage writes it.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>The statistics by which a season's players are ranked.</summary>
public interface IRemoteTournamentsPlayersGamesStatisticsRepository
{
    /// <summary>Writes the statistics, unless the document is no longer at that revision.</summary>
    Task CreateOrUpdateRemoteTournamentPlayerGameStatistics(
        string userId, string seasonId, DocumentRevision revision, string pushId, IEnumerable<UserGameStatisticsItem> gameStatistics);
}

/// <inheritdoc cref="IRemoteTournamentsPlayersGamesStatisticsRepository"/>
public sealed class RemoteTournamentsPlayersGamesStatisticsRepository(
    ICloudStorage cloudStorage, IPropertyValueToDocumentValueSerializer propertyValueSerializer)
    : IRemoteTournamentsPlayersGamesStatisticsRepository
{
    /// <summary>
    /// Built once from the two constructor arguments and used for each draft of this repository.
    /// </summary>
    private readonly SeasonPlayerDrafts _drafts = new(cloudStorage, propertyValueSerializer);

    public async Task CreateOrUpdateRemoteTournamentPlayerGameStatistics(
        string userId, string seasonId, DocumentRevision revision, string pushId, IEnumerable<UserGameStatisticsItem> gameStatistics)
    {
        var draft = _drafts.Create(userId, seasonId, gameStatistics);
        // Has to come before the write, since the revision check travels with the draft. The push
        // id is the caller's own, while a grant creates a new id for each wallet.
        revision.Advance(draft, pushId);
        await cloudStorage.WriteDocument(draft);
    }
}
