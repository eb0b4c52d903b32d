/*
 * Fills in the tournament members that a game doesn't use, so that the class satisfies its
 * interface. Methods throw NotSupportedException, which makes an unexpected call fail visibly,
 * while events accept listeners and stay silent. The two calls a game does make,
 * GetAvailableTournament and SaveTournamentGameStatistics, have working answers elsewhere in the
 * class.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>What a game never asks of the tournaments.</summary>
public sealed partial class TestPlayer
{
    /// <summary>
    /// Empty accessors let a model subscribe and unsubscribe without an exception. The handler is
    /// not kept, so a test can't raise this event.
    /// </summary>
    public event EventHandler OnReceiveRewards
    {
        add { }
        remove { }
    }

    public event EventHandler StatisticsSaved
    {
        add { }
        remove { }
    }

    public bool IsSandboxTournamentEnabled { get; set; }

    /// <summary>
    /// Throws during the call, before there is a task to await.
    /// </summary>
    public Task<ZandleTournamentPlayerProfile?> GetTournamentPlayerProfile(string tournamentId, string seasonId, LoadingMode loadingMode) =>
        throw new NotSupportedException();

    public Task<ZandleTournamentLeaderboardResult> GetTournamentLeaderboard(
        ZandleTournamentLeaderboardProperties properties, LoadingMode loadingMode) => throw new NotSupportedException();

    public Task<List<ZandleTournamentPlayerReward>> GetTournamentPlayerRewards(
        ZandleTournamentPlayerResultState state, LoadingMode loadingMode) => throw new NotSupportedException();

    public Task<List<ZandleTournamentPlayerResultReward>> GetTournamentPlayerResultRewards(
        ZandleTournamentPlayerResultState state, LoadingMode loadingMode) => throw new NotSupportedException();

    public Task AddTestPlayersToTournament(string tournamentId, int amount) => throw new NotSupportedException();

    /// <summary>
    /// Throws as well, since silently doing nothing would pass for processed results.
    /// </summary>
    public void ProcessTournamentPlayerResults() => throw new NotSupportedException();

    public void AcknowledgeTournamentPlayerResults(IReadOnlyCollection<ZandleTournamentPlayerResult> results) =>
        throw new NotSupportedException();

    public ZandleTournamentInfo GetTournamentInfo(string tournamentId) => throw new NotSupportedException();

    public TournamentPlayerLastPositionData GetTournamentPlayerLastPositionData() => throw new NotSupportedException();

    public void SetTournamentPlayerLastPositionData(TournamentPlayerLastPositionData data) => throw new NotSupportedException();
}
