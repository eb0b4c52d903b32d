/*
 * Answers questions about timers, links and lobby scores from the configuration, the player's
 * settings and the fixed times of the turn clock.
 */
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class BrindleConfigModel : IBrindleConfigModel
{
    private readonly IBrindleConfigRepository _config = new BrindleConfigRepository();
    private readonly IBrindleSettingsRepository _settings = new BrindleSettingsRepository();

    /// <summary>
    /// Both turn times come from TurnClock and not from the configuration.
    /// </summary>
    public TimeSpan GetGameCompleteTurnTimer() => TurnClock.OwnTime;

    public TimeSpan GetGameWaitTurnTimer() => TurnClock.Patience;

    /// <summary>
    /// The mode is read at each call, so a changed setting counts from the next search. Any mode
    /// but Online uses the other timer.
    /// </summary>
    public TimeSpan GetOnlineGameSearchTimer() => TimeSpan.FromSeconds(
        _settings.OnlineGameMode().Get().Value == OnlineGameMode.Online ? _config.GetOnlineGameSearchTimer() : _config.GetOnlineOfflineGameSearchTimer());

    public string GetTermsOfUseUrl() => _config.GetTermsOfUseUrl();

    public string GetPrivacyPolicyUrl() => _config.GetPrivacyPolicyUrl();

    public List<int> GetLobbyWinScores() => _config.GetLobbyWinScores();
}
