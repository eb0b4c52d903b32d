/*
 * Feeds the main menu with the player's profile and balance, and decides which single request to
 * raise on opening: inbox, sign-in or app rating. Initialize subscribes to repository changes and
 * then loads in the background, first from the cache and then from the server. Each of these
 * passes publishes what it found and, while no request has been raised, tries to raise one.
 * RefreshInbox later looks for new messages at a limited rate. Dispose ends the subscriptions and
 * also tells loads still running to publish nothing more.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IMainMenuModel"/>
public sealed class MainMenuModel(
    IBrindleSessionDataRepository sessionDataRepository,
    IFirebaseRepository firebaseRepository,
    IInboxRepository inboxRepository,
    IBalanceRepository balanceRepository,
    IPlayersRepository playersRepository,
    IBrindlePlayerPrefsRepository playerPrefsRepository,
    IBrindleConfigRepository configRepository) : IMainMenuModel
{
    /// <summary>
    /// With a last check at 12:00, a call at 12:04 is merely logged and one at 12:05 asks the
    /// server.
    /// </summary>
    private static readonly TimeSpan s_inboxRefreshRate = TimeSpan.FromMinutes(5);

    private readonly BehaviorProperty<PlayerProfile> _playerProfile = new(PlayerProfile.None);
    private readonly BehaviorProperty<PlayerBalance> _playerBalance = new(PlayerBalance.None);
    private readonly EventsSource _onReceiveInboxMessage = new();
    private readonly EventsSource _onReceiveAuthRequest = new();
    private readonly EventsSource _onReceiveRateAppRequest = new();
    private readonly CompositeDisposable _disposables = [];

    private DateTime _inboxRefreshTime = WallClock.UtcNow;
    /// <summary>
    /// Stays false while a pass finds nothing to ask, so the remote pass gets its chance after the
    /// local one; once true, the later pass raises nothing.
    /// </summary>
    private bool _promoRequestCompleted;

    public MainMenuModel() : this(
        new BrindleSessionDataRepository(),
        new FirebaseRepository(),
        new InboxRepository(),
        new BalanceRepository(),
        new PlayersRepository(),
        new BrindlePlayerPrefsRepository(),
        new BrindleConfigRepository())
    {
    }

    public IProperty<PlayerProfile> Profile() => _playerProfile;

    public IProperty<PlayerBalance> Balance() => _playerBalance;

    public ISource OnReceiveInboxMessage() => _onReceiveInboxMessage;

    public ISource OnReceiveAuthRequest() => _onReceiveAuthRequest;

    public ISource OnReceiveRateAppRequest() => _onReceiveRateAppRequest;

    public ISource<DynamicLinkPayload> OnReceiveDynamicLink() => firebaseRepository.OnReceiveDynamicLink();

    public TimeSpan GetCloseGameTimerDuration() => TimeSpan.FromSeconds(3);

    public void Initialize()
    {
        var openings = sessionDataRepository.MainMenuOpenCounter();
        // Counted before loading, because the sign-in question depends on how often the menu has
        // been opened.
        openings.Set(openings.Get() + 1);
        // Subscribed before the load starts, so that changes it causes in the repositories are not
        // missed.
        _disposables.Add(balanceRepository.OnPlayerBalanceChanged().Subscribe(_playerBalance.Set));
        _disposables.Add(playersRepository.OnPlayerProfileChanged().Subscribe(_playerProfile.Set));
        LoadAll().Forget();
    }

    public void RefreshInbox()
    {
        if (WallClock.UtcNow - _inboxRefreshTime < s_inboxRefreshRate)
            Log.Info("IMainMenuModel.RefreshInbox is not availble.");
        else
            CheckInbox().Forget();
    }

    public void Dispose() => _disposables.Dispose();

    private async Task LoadAll()
    {
        await Load(LoadingMode.Local);
        // Runs even if the local pass failed, since Load logs its exceptions and doesn't throw
        // them.
        await Load(LoadingMode.Remote);
    }

    private async Task Load(LoadingMode mode)
    {
        try
        {
            var inbox = inboxRepository.GetInboxMessages(mode);
            // The three requests run side by side. If one fails, the rest of this pass is skipped
            // and the properties keep their values, apart from what the subscriptions bring.
            await Task.WhenAll(inbox, playersRepository.GetPlayerProfile(mode, null), balanceRepository.GetPlayerBalance(mode));

            // While the slowest answered, the others may have changed again.
            var profile = await playersRepository.GetPlayerProfile(LoadingMode.Local, null);

            // Whoever has left the menu wants nothing opened.
            if (_disposables.IsDisposed)
                return;

            _inboxRefreshTime = WallClock.UtcNow;
            if (profile is not null)
                _playerProfile.Set(profile);
            _playerBalance.Set(balanceRepository.GetPlayerBalance());
            if (!_promoRequestCompleted)
                _promoRequestCompleted = SendPromoRequest(profile, await inbox);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    /// <summary>Asks for one thing at most.</summary>
    private bool SendPromoRequest(PlayerProfile? profile, List<InboxMessage> messages)
    {
        if (profile is null)
        {
            Log.Info("SendPromoRequest failed: args is empty.");
            return false;
        }

        // The order is the priority: messages, then sign-in, then rating. The first that applies
        // is raised and returns true, which stops later passes.
        if (messages.Count > 0)
        {
            _onReceiveInboxMessage.Accept();
            return true;
        }

        // Initialize has already counted this opening. If the counter began at 0, it is 1 at the
        // first menu of a first session, so the question waits until the second.
        if (MayAskWhoPlays(profile))
        {
            _onReceiveAuthRequest.Accept();
            // Remembered in the session data, so that MayAskWhoPlays says no when the menu is
            // opened again.
            sessionDataRepository.IsRequestedAuth().Set(true);
            return true;
        }

        if (!IsGoodTimeToRateApp())
            return false;

        _onReceiveRateAppRequest.Accept();
        return true;
    }

    /// <summary>Not those who have just come, nor those who have said it.</summary>
    private bool MayAskWhoPlays(PlayerProfile profile) =>
        !(sessionDataRepository.IsFirstSession() && sessionDataRepository.MainMenuOpenCounter().Get() < 2)
        && !sessionDataRepository.IsRequestedAuth().Get()
        && !profile.HasCustomChanges;

    private bool IsGoodTimeToRateApp()
    {
        var (gamesWon, lastReview) = (playerPrefsRepository.GamesWon, playerPrefsRepository.GamesWonOnLastAppReview);
        // No wins since the last review means nothing new to ask about, and whoever has rated is
        // not asked again.
        if (gamesWon == lastReview || playerPrefsRepository.IsUserRatedApp)
        {
            Log.Info("rate app is not available right now");
            return false;
        }

        // The counts must match exactly. With a threshold of 5, a period of 10 and the last review
        // at 5 wins, the next request comes at 15 wins, not at 14 or 16.
        return gamesWon == configRepository.GetWinsThresholdToAppReview()
            || gamesWon == lastReview + configRepository.GetWinsPeriodToAppReview();
    }

    private async Task CheckInbox()
    {
        // Set before the request, so that a failed or slow one also holds off the next check for
        // the full interval.
        _inboxRefreshTime = WallClock.UtcNow;
        try
        {
            if ((await inboxRepository.GetInboxMessages(LoadingMode.Remote)).Count > 0 && !_disposables.IsDisposed)
                _onReceiveInboxMessage.Accept();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
