using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The tournament of the day, the player's places in it, and what they have won. Kept up to date until it is disposed.</summary>
public interface IZandleTournamentsModel : IDisposable
{
    /// <summary>Rewards were granted, and can be shown.</summary>
    ISource OnReceivedRewards { get; }

    /// <summary>Everything is loaded: after a call of <see cref="Initialize"/>, and again when a season has begun or ended.</summary>
    ISource OnInitialized { get; }

    ISource<List<Illustration>> OnRequestShowTournamentTutorial { get; }

    /// <summary>What the player has won and not seen yet, each result once.</summary>
    ISource<ZandleTournamentRewards> OnRequestShowReceivedRewards { get; }

    /// <summary>The running or announced tournament, if there is one.</summary>
    IProperty<ZandleTournament?> Tournament { get; }

    IProperty<ZandleTournamentLeaderboard?> TournamentTotalScoreLeaderboard { get; }

    IProperty<ZandleTournamentLeaderboard?> TournamentBestScoreLeaderboard { get; }

    IProperty<ZandleTournamentLeaderboardNotification?> TournamentTotalScoreLeaderboardNotification { get; }

    IProperty<ZandleTournamentLeaderboardNotification?> TournamentBestScoreLeaderboardNotification { get; }

    /// <summary>The classic game that can be continued, if there is one.</summary>
    IProperty<Optional<GameSave>> LastGameSave { get; }

    /// <summary>What the player has won and seen.</summary>
    IProperty<List<ZandleTournamentPlayerReward>> TournamentRewards { get; }

    void Initialize();

    void RequestShowTournamentTutorial();

    void RequestShowTournamentReceivedRewards(LoadingMode loadingMode);

    void LoadTournamentPlayerRewards();

    /// <summary>Starts to grant the rewards of seasons that have ended.</summary>
    void ProcessTournamentPlayerResults();

    void AddTestPlayersToTournament(int amount);

    /// <summary>The player has seen the present place.</summary>
    void HideTournamentLeaderboardNotification(ZandleTournamentLeaderboardId leaderboardId);

    /// <summary>The player has seen the pages of <see cref="OnRequestShowReceivedRewards"/>. To be called once they really are on the screen.</summary>
    void AcknowledgeTournamentPlayerResults();

    ZandleTournamentInfo GetTournamentInfo(string tournamentId);
}
