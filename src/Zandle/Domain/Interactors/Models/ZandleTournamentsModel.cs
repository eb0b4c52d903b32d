/*
 * Keeps the state of the current tournament for its screens: the tournament, its two score tables,
 * the notifications about the player's places, and the rewards. Initialize subscribes once and
 * runs LoadEverything, which reads the device and then the cloud, announces that it is done and
 * leaves WaitForNews watching for the next change, which starts it all again. The shared load
 * number ties these steps together: whoever finds it changed after an await stops without
 * publishing.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleTournamentsModel(
    IZandleGameRepository gameRepository,
    IZandleTournamentsRepository tournamentsRepository,
    IZandleIllustrationsRepository illustrationsRepository) : IZandleTournamentsModel
{
    private const string ClassicGameId = "classic";
    /// <summary>
    /// The longest single sleep of WaitForNews, and the pause between questions to a cloud that
    /// does not agree or answer yet.
    /// </summary>
    private const double WatchSeconds = 60;

    private readonly EventsSource _onInitialized = new();
    private readonly EventsSource _onReceivedRewards = new();
    private readonly EventsSource<List<Illustration>> _requestShowTutorial = new();
    private readonly EventsSource<ZandleTournamentRewards> _requestShowReceivedRewards = new();
    private readonly BehaviorProperty<ZandleTournament?> _tournament = new(null);
    private readonly BehaviorProperty<ZandleTournamentLeaderboard?> _totalScoreLeaderboard = new(null);
    private readonly BehaviorProperty<ZandleTournamentLeaderboard?> _bestScoreLeaderboard = new(null);
    private readonly BehaviorProperty<ZandleTournamentLeaderboardNotification?> _totalScoreNotification = new(null);
    private readonly BehaviorProperty<ZandleTournamentLeaderboardNotification?> _bestScoreNotification = new(null);
    private readonly BehaviorProperty<Optional<GameSave>> _lastGameSave = new(Optional.Empty<GameSave>());
    private readonly BehaviorProperty<List<ZandleTournamentPlayerReward>> _rewards = new([]);

    /// <summary>The results whose pages were handed out. Others may be dealt with before the player has seen these.</summary>
    private readonly Dictionary<(string UserId, string SeasonId), ZandleTournamentPlayerResult> _announcedResults = [];

    /// <summary>Counts what is loaded: an answer to an earlier question, perhaps another player's, comes too late.</summary>
    private int _load;

    /// <summary>Before the cloud was asked, this device may know nobody else, and everybody would be the first.</summary>
    private bool _isCloudAsked;
    /// <summary>
    /// Initialize may be called again to reload. Without this flag each call would add the handlers
    /// once more, and every reward would be announced several times.
    /// </summary>
    private bool _isSubscribed;
    private bool _isDisposed;

    public ISource OnReceivedRewards => _onReceivedRewards;

    public ISource OnInitialized => _onInitialized;

    public ISource<List<Illustration>> OnRequestShowTournamentTutorial => _requestShowTutorial;

    public ISource<ZandleTournamentRewards> OnRequestShowReceivedRewards => _requestShowReceivedRewards;

    public IProperty<ZandleTournament?> Tournament => _tournament;

    public IProperty<ZandleTournamentLeaderboard?> TournamentTotalScoreLeaderboard => _totalScoreLeaderboard;

    public IProperty<ZandleTournamentLeaderboard?> TournamentBestScoreLeaderboard => _bestScoreLeaderboard;

    public IProperty<ZandleTournamentLeaderboardNotification?> TournamentTotalScoreLeaderboardNotification => _totalScoreNotification;

    public IProperty<ZandleTournamentLeaderboardNotification?> TournamentBestScoreLeaderboardNotification => _bestScoreNotification;

    public IProperty<Optional<GameSave>> LastGameSave => _lastGameSave;

    public IProperty<List<ZandleTournamentPlayerReward>> TournamentRewards => _rewards;

    public void Initialize()
    {
        if (_isDisposed)
            return;

        if (!_isSubscribed)
        {
            tournamentsRepository.OnReceiveRewards += HandleReceivedRewards;
            tournamentsRepository.StatisticsSaved += HandleStatisticsSaved;
            _isSubscribed = true;
        }

        LoadEverything().Forget();
    }

    public void RequestShowTournamentTutorial()
    {
        if (_tournament.Get() is { } tournament)
            _requestShowTutorial.Accept(illustrationsRepository.GetTournamentTutorial(GetTournamentInfo(tournament.Id)));
    }

    public void RequestShowTournamentReceivedRewards(LoadingMode loadingMode) => ShowReceivedRewards(loadingMode).Forget();

    public void LoadTournamentPlayerRewards() => LoadRewardsEverywhere().Forget();

    public void ProcessTournamentPlayerResults() => tournamentsRepository.ProcessTournamentPlayerResults();

    public void AddTestPlayersToTournament(int amount) => AddTestPlayers(amount).Forget();

    /// <summary>
    /// Stores the present place in one table as seen and leaves the other's alone. If 12 was seen
    /// and the player is now 8th, 8 is stored, and the renewed notification goes from 8 to 8.
    /// Without a loaded row for the player, the record is written back as it was.
    /// </summary>
    public void HideTournamentLeaderboardNotification(ZandleTournamentLeaderboardId leaderboardId)
    {
        var seen = tournamentsRepository.GetTournamentPlayerLastPositionData();
        if (leaderboardId == ZandleTournamentLeaderboardId.TotalScore && _totalScoreLeaderboard.Get()?.MyUser is { } total)
            seen = seen with { TotalScorePosition = total.Position };
        else if (leaderboardId == ZandleTournamentLeaderboardId.BestScore && _bestScoreLeaderboard.Get()?.MyUser is { } best)
            seen = seen with { BestScorePosition = best.Position };

        tournamentsRepository.SetTournamentPlayerLastPositionData(seen);
        UpdateNotifications();
    }

    /// <summary>
    /// The results are not removed here, and that is also what keeps ShowReceivedRewards from
    /// announcing them a second time.
    /// </summary>
    public void AcknowledgeTournamentPlayerResults() =>
        tournamentsRepository.AcknowledgeTournamentPlayerResults(_announcedResults.Values);

    /// <remarks>Who cannot be told its name can still play it.</remarks>
    public ZandleTournamentInfo GetTournamentInfo(string tournamentId)
    {
        // The fallback keeps the id and uses a general localized title, so callers get a usable
        // info and never null.
        try
        {
            return tournamentsRepository.GetTournamentInfo(tournamentId);
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return new(tournamentId, StringId.TournamentTitle.ToText(), Description: "", Announce: "", Cover: "", Icon: "", Priority: 0);
        }
    }

    public void Dispose()
    {
        (_isDisposed, _isCloudAsked) = (true, false);
        // A new number makes a running load, the watch and pending reward pages give up at their
        // next check. Together with the cleared cloud flag, this keeps late answers from reaching
        // the screens.
        _load++;
        tournamentsRepository.OnReceiveRewards -= HandleReceivedRewards;
        tournamentsRepository.StatisticsSaved -= HandleStatisticsSaved;
    }

    private void HandleReceivedRewards(object? sender, EventArgs e) => _onReceivedRewards.Accept();

    /// <summary>The game that has just ended may still have been on its way into the tables when they were read.</summary>
    private void HandleStatisticsSaved(object? sender, EventArgs e) => ReloadLeaderboards().Forget();

    private async Task ReloadLeaderboards()
    {
        // Uses the current number without taking a new one: a refresh must not cancel a load that
        // is under way, yet gives way to one that starts later. Notifications wait until that load
        // has asked the cloud.
        await LoadLeaderboards(LoadingMode.Local, _load);
        if (_isCloudAsked)
            UpdateNotifications();
    }

    private async Task LoadEverything()
    {
        // The number is taken first, so that older loads are out before anything is reset.
        // Notifications are emptied because they are only worked out again after the cloud's turn.
        var load = ++_load;
        _isCloudAsked = false;
        _lastGameSave.Set(Optional.OfNullable(gameRepository.GetGameSave()));
        _totalScoreNotification.Set(null);
        _bestScoreNotification.Set(null);

        await LoadData(LoadingMode.Local, load);
        var isCloudReached = await LoadData(LoadingMode.Remote, load);
        if (load != _load)
            return;

        // Reached even if the cloud gave no answer. The screens are then told to go on with what
        // the device knows, and the watch keeps trying.
        _isCloudAsked = true;
        UpdateNotifications();
        _onInitialized.Accept();
        WaitForNews(load, isCloudReached).Forget();
    }

    /// <returns>Whether it is known now which tournament there is.</returns>
    private async Task<bool> LoadData(LoadingMode loadingMode, int load)
    {
        var answer = await tournamentsRepository.GetAvailableTournament(loadingMode);
        if (load != _load)
            return false;

        // Success with a null tournament means there is none, and that is published. After a
        // failure the known tournament stays, and its tables are still loaded.
        if (answer.Result == OperationResult.Success)
            SetTournament(answer.Tournament);
        await LoadLeaderboards(loadingMode, load);
        return answer.Result == OperationResult.Success;
    }

    /// <summary>
    /// Tables are cleared only when another active season arrives. A tournament without one, or
    /// none at all, leaves the last standings in place. Clearing comes before the tournament is
    /// published, so nobody sees the new season with old tables.
    /// </summary>
    private void SetTournament(ZandleTournament? tournament)
    {
        // The places of the last season say nothing about this one.
        if (tournament?.ActiveSeason is { } season && season.Id != _tournament.Get()?.ActiveSeason?.Id)
        {
            _totalScoreLeaderboard.Set(null);
            _bestScoreLeaderboard.Set(null);
        }

        _tournament.Set(tournament);
    }

    private async Task LoadLeaderboards(LoadingMode loadingMode, int load)
    {
        if (_tournament.Get() is not { ActiveSeason: { } season } tournament)
            return;

        // The cloud's answers are stored as they come. Read together afterwards, both tables know what was played meanwhile.
        if (loadingMode == LoadingMode.Remote)
            await Load(LoadingMode.Remote);
        // What is published comes from this read in both modes. The answers to the remote call
        // above are not looked at, so its failure only means that older stored tables are shown.
        var answers = await Load(LoadingMode.Local);
        if (load != _load)
            return;

        // The index follows the order of the ids in Load below, total score first and best score
        // second, because Task.WhenAll keeps that order. Change both places together.
        if (answers[0].Result == OperationResult.Success)
            _totalScoreLeaderboard.Set(answers[0].Leaderboard);
        if (answers[1].Result == OperationResult.Success)
            _bestScoreLeaderboard.Set(answers[1].Leaderboard);

        Task<ZandleTournamentLeaderboardResult[]> Load(LoadingMode mode) => Task.WhenAll(
            new[] { ZandleTournamentLeaderboardId.TotalScore, ZandleTournamentLeaderboardId.BestScore }.Select(id =>
                tournamentsRepository.GetTournamentLeaderboard(new(tournament.Id, season.Id, ClassicGameId, id), mode)));
    }

    private void UpdateNotifications()
    {
        // Both tables must have a row for the player, as the record of seen places covers the two
        // at once.
        if (_tournament.Get()?.ActiveSeason is not { } season
            || _totalScoreLeaderboard.Get() is not { MyUser: { } total } totalScore
            || _bestScoreLeaderboard.Get() is not { MyUser: { } best } bestScore)
        {
            Log.PublicInfo("ZandleTournamentsModel.UpdateNotifications: can not update notifications because data is invalid");
            return;
        }

        var seen = tournamentsRepository.GetTournamentPlayerLastPositionData();
        // A record of another player or season is replaced by the last listed places, so the table
        // must have at least one row. If the last is 50 and the player is 12th, the notification
        // goes from 50 to 12. It is stored at once, and the next update compares with it.
        if ((seen.PlayerId, seen.TournamentSeasonId) != (total.Player.UserId, season.Id))
        {
            // Who is new in a season comes from the bottom of the tables.
            seen = new(total.Player.UserId, season.Id, totalScore.BestPlayers[^1].Position, bestScore.BestPlayers[^1].Position);
            tournamentsRepository.SetTournamentPlayerLastPositionData(seen);
        }

        _totalScoreNotification.Set(new(totalScore.Id, seen.TotalScorePosition, total.Position));
        _bestScoreNotification.Set(new(bestScore.Id, seen.BestScorePosition, best.Position));
    }

    /// <summary>
    /// A season begins and ends on time, however long a screen stays open. The cloud's clock decides, so it is asked until it agrees;
    /// and while it cannot be reached, until it can.
    /// </summary>
    private async Task WaitForNews(int load, bool isCloudReached)
    {
        var season = _tournament.Get()?.ActiveSeason;
        // No tournament season, and the cloud has said so: there is no date to wait for.
        if (season is null && isCloudReached)
            return;

        // An announced season changes at its start, any other at its end. With no season the date
        // is never reached, and only the cloud's return ends the wait.
        var change = season?.State == ZandleTournamentSeasonState.Announced ? season.StartDate : season?.EndDate ?? DateTime.MaxValue;
        var hasNews = false;
        while (load == _load && !hasNews)
        {
            var left = (change - WallClock.UtcNow).TotalSeconds;
            // With 150 seconds left it sleeps 60, 60 and 30. Once the date has passed it sleeps a
            // full 60 before asking, so a cloud whose clock is behind is asked about once a minute
            // and not without pause.
            await Clock.Delay(left > 0 ? Math.Min(left, WatchSeconds) : WatchSeconds);
            hasNews = WallClock.UtcNow >= change || !isCloudReached && load == _load && await IsCloudReachable();
        }

        // The reload takes a new number and starts its own watch, so this one ends here.
        if (load == _load)
            LoadEverything().Forget();
    }

    private async Task<bool> IsCloudReachable() =>
        (await tournamentsRepository.GetAvailableTournament(LoadingMode.Remote)).Result == OperationResult.Success;

    private async Task ShowReceivedRewards(LoadingMode loadingMode)
    {
        var load = _load;
        var results = await tournamentsRepository.GetTournamentPlayerResultRewards(ZandleTournamentPlayerResultState.Processed, loadingMode);
        // Filtered after the await, so results that another call announced in the meantime are
        // left out as well.
        results = results.FindAll(each => !_announcedResults.ContainsKey((each.Result.UserId, each.Result.TournamentSeasonId)));
        if (load != _load || results.Count == 0)
            return;

        // Noted before the pages are requested, so that an acknowledgement made as soon as they
        // appear already finds them.
        foreach (var (result, _) in results)
            _announcedResults[(result.UserId, result.TournamentSeasonId)] = result;
        var pages = illustrationsRepository.GetTournamentRewards(results);
        // Results can exist without a page to show for them. The player then gets the empty page,
        // whereas no new results at all show nothing.
        _requestShowReceivedRewards.Accept(pages.Count > 0
            ? new(pages, IsEmpty: false)
            : new(illustrationsRepository.GetEmptyTournamentRewards(), IsEmpty: true));
    }

    private async Task LoadRewardsEverywhere()
    {
        // The device answers first so that something can be shown early, and the cloud's list then
        // replaces it if it is not empty.
        await LoadRewards(LoadingMode.Local);
        await LoadRewards(LoadingMode.Remote);
    }

    /// <summary>An empty answer may mean that they could not be read: what is shown stays.</summary>
    private async Task LoadRewards(LoadingMode loadingMode)
    {
        var rewards = await tournamentsRepository.GetTournamentPlayerRewards(ZandleTournamentPlayerResultState.Confirmed, loadingMode);
        if (rewards.Count > 0)
            _rewards.Set(rewards);
    }

    private async Task AddTestPlayers(int amount)
    {
        // Players can only be added while a season is active. The tables are read again afterwards
        // so that the new rows show.
        if (_tournament.Get() is not { ActiveSeason: not null } tournament)
            return;

        await tournamentsRepository.AddTestPlayersToTournament(tournament.Id, amount);
        await ReloadLeaderboards();
    }
}
