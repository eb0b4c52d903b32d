/*
 * Keeps the tournament card on the home page current and shows the rewards a player has won.
 * SubscribeTournament ties the tournament, its leaderboards and their notifications to
 * UpdateTournamentCard, which reads the present state from the model each time. Once the model
 * reports itself initialised, results are processed and rewards requested; these arrive in
 * ShowRewards, which acknowledges them after its dialog. ReloadTournament starts the model anew
 * when the user changes.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

public sealed partial class HomeFragmentPresenter
{
    /// <summary>
    /// Until this is true, a missing tournament may only mean that it has not loaded, so the card
    /// is not hidden for it.
    /// </summary>
    private bool _tournamentsModelInitialized;
    /// <summary>
    /// Empty until the first user is known, which is how ReloadTournament tells a first load from a
    /// change.
    /// </summary>
    private string _loadedUserId = string.Empty;

    /// <summary>What the player is told in the open dialog, or was told last.</summary>
    private ZandleTournamentRewards? _rewards;

    public void OnTournamentCardClick()
    {
        // Needs both a tournament and an active season; without either the tap is only logged.
        if (_tournamentsModel.Tournament.Get() is not { ActiveSeason: { } season } tournament)
        {
            Log.PublicWarning("HomeFragmentPresenter.OnTournamentCardClick: tournament empty!");
            return;
        }

        // The clock is checked beside the state, which can still say Announced when the start has
        // come; the tap then opens the tournament instead of the announcement.
        if (season.State == ZandleTournamentSeasonState.Announced && season.StartDate > WallClock.UtcNow)
        {
            var info = _tournamentsModel.GetTournamentInfo(tournament.Id);
            Announce(
                "Tournament/tournament_tutorial_1", info.Name, info.Announce, ShowTournamentAnnounce, StringId.TournametTutorialCompleteButton);
        }
        else
        {
            _view?.OpenTournament();
        }
    }

    /// <summary>
    /// The values delivered are ignored, since one redraw needs several sources together. Newly
    /// received rewards are asked for again in Local mode, and the answer comes through
    /// OnRequestShowReceivedRewards.
    /// </summary>
    private void SubscribeTournament() => _disposables.Add(
        _tournamentsModel.OnInitialized.Subscribe(OnTournamentsInitialized),
        _tournamentsModel.Tournament.Subscribe(_ => UpdateTournamentCard()),
        _tournamentsModel.TournamentTotalScoreLeaderboard.Subscribe(_ => UpdateTournamentCard()),
        _tournamentsModel.TournamentBestScoreLeaderboard.Subscribe(_ => UpdateTournamentCard()),
        _tournamentsModel.TournamentTotalScoreLeaderboardNotification.Subscribe(_ => UpdateTournamentCard()),
        _tournamentsModel.TournamentBestScoreLeaderboardNotification.Subscribe(_ => UpdateTournamentCard()),
        _tournamentsModel.OnRequestShowReceivedRewards.Subscribe(ShowRewards),
        _tournamentsModel.OnReceivedRewards.Subscribe(() => _tournamentsModel.RequestShowTournamentReceivedRewards(LoadingMode.Local)));

    private void OnTournamentsInitialized()
    {
        // Must be set before the card is updated, which may hide the card only when this is true.
        _tournamentsModelInitialized = true;
        UpdateTournamentCard();
        _tournamentsModel.ProcessTournamentPlayerResults();
        _tournamentsModel.RequestShowTournamentReceivedRewards(LoadingMode.Remote);
    }

    /// <summary>Another player has other places and other prizes.</summary>
    private void ReloadTournament(string userId)
    {
        if (userId.Length == 0 || userId == _loadedUserId)
            return;

        // The first user is only remembered. Going from none to A does nothing more, A to B
        // initialises the model again, and an empty id in between is ignored, so A, empty, A
        // reloads nothing.
        if (_loadedUserId.Length > 0)
            _tournamentsModel.Initialize();
        _loadedUserId = userId;
    }

    private async void ShowRewards(ZandleTournamentRewards rewards)
    {
        if (_view is null)
        {
            Log.PublicInfo("view is null");
            return;
        }

        try
        {
            var pages = rewards.Illustrations.ConvertAll(_illustrationViewModelMapper.Map);
            // Results are acknowledged only if the dialog returns true; after false or an
            // exception they stay unacknowledged.
            if (await _view.OpenIllustrationsDialog(new IllustrationsDialogViewModel.Builder(pages, ShowTournamentRewards).Create()))
            {
                _rewards = rewards;
                _tournamentsModel.AcknowledgeTournamentPlayerResults();
            }
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void UpdateTournamentCard()
    {
        var tournament = _tournamentsModel.Tournament.Get();
        var isAvailable = tournament?.ActiveSeason?.State is ZandleTournamentSeasonState.Announced or ZandleTournamentSeasonState.Running;
        // An available tournament shows the card at once, even before initialisation; hiding it
        // has to wait for that.
        if (isAvailable || _tournamentsModelInitialized)
            _view?.SetTournamentCardVisible(isAvailable);
        if (!isAvailable)
        {
            Log.PublicInfo("OnAvailableTournamentChanged: tournament not available");
            return;
        }

        // Neither can be null here: isAvailable is true only when an active season has one of the
        // two states.
        var season = tournament!.ActiveSeason!;
        // Registration and score come from the total score leaderboard alone, and a player not on
        // it counts as unregistered with score 0. The notification mark lights up for either
        // leaderboard.
        var player = _tournamentsModel.TournamentTotalScoreLeaderboard.Get()?.MyUser;
        _view?.SetTournamentCardData(new(_tournamentsModel.GetTournamentInfo(tournament.Id).Name, season.StartDate, season.EndDate)
        {
            IsRunning = season.State == ZandleTournamentSeasonState.Running,
            IsAnnounced = season.State == ZandleTournamentSeasonState.Announced,
            PlayerRegisteredInTournament = player is not null,
            PlayerScore = player?.Score ?? 0,
            NotificationActive = _tournamentsModel.TournamentTotalScoreLeaderboardNotification.Get() is { Active: true }
                || _tournamentsModel.TournamentBestScoreLeaderboardNotification.Get() is { Active: true },
        });
    }
}
