namespace Kestrova.Common.Domain.Interactors;

/// <summary>How long players may think and search, and how many points win.</summary>
public interface IBrindleConfigModel
{
    TimeSpan GetGameCompleteTurnTimer();

    TimeSpan GetGameWaitTurnTimer();

    TimeSpan GetOnlineGameSearchTimer();

    string GetTermsOfUseUrl();

    string GetPrivacyPolicyUrl();

    List<int> GetLobbyWinScores();
}
