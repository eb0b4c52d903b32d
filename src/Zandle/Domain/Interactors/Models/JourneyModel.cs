/*
 * Works out where the player stands in the journey from the stored record and the clock, and
 * publishes it as properties. A changed user, a changed game save, JourneyCompleted and
 * RequestUpdateState all lead to UpdateEvent, which reads the record anew. StartEvent and
 * TakeReward are the player's own steps and write the record back. The state is set before the
 * info throughout, so a subscriber to JourneyInfo who reads JourneyState finds the matching value.
 * Initialize has to come before StartEvent, which relies on what an update has published.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Functions;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class JourneyModel(
    IJourneyRepository journeyRepository,
    IJourneyGameTargetFunction journeyGameTargetFunction,
    IZandleIllustrationsRepository illustrationsRepository,
    IZandleGameRepository gameRepository,
    IZandlePlayerPrefsRepository playerPrefsRepository,
    IZandleConfigRepository configRepository,
    INimbalAuthRepository<ZandleUser> authRepository,
    ILocalizationRepository localizationRepository) : IJourneyModel
{
    private const int LastLevel = 15;
    private const int DurationInDays = 10;

    private readonly BehaviorProperty<JourneyInfo?> _journeyInfo = new(null);
    private readonly BehaviorProperty<JourneyReward?> _journeyReward = new(null);
    private readonly BehaviorProperty<JourneyState> _journeyState = new(Entities.Journey.JourneyState.None);
    private readonly EventsSource<List<Illustration>> _requestShowTutorial = new();
    private readonly EventsSource<List<Illustration>> _receivedRewards = new();
    private readonly CompositeDisposable _disposables = [];

    public IProperty<JourneyInfo?> JourneyInfo => _journeyInfo;

    public IProperty<JourneyState> JourneyState => _journeyState;

    public IProperty<JourneyReward?> JourneyReward => _journeyReward;

    public ISource<List<Illustration>> OnRequestShowTutorial => _requestShowTutorial;

    public ISource<List<Illustration>> OnReceivedRewards => _receivedRewards;

    /// <remarks>The menu calls it on every visit.</remarks>
    public void Initialize()
    {
        // Drops the handlers of an earlier call first; otherwise repeated visits would stack them
        // and one change would run UpdateEvent several times.
        Dispose();
        _disposables.Add(
            authRepository.OnUserChanged().Subscribe(_ => UpdateEvent()),
            gameRepository.OnGameSaveChanged().Subscribe(UpdateEvent));
        // A plain event gives back no disposable, so Dispose has to detach this handler by name.
        journeyRepository.JourneyCompleted += HandleJourneyCompleted;
        UpdateEvent();
    }

    /// <summary>
    /// Nobody can await an async void method, so a failed load has to be caught here. The local
    /// trophy is published first and then replaced by the cloud's answer.
    /// </summary>
    public async void LoadRewards()
    {
        var language = localizationRepository.GetCurrentLocalization().LanguageCode;
        try
        {
            _journeyReward.Set(await journeyRepository.GetJourneyReward(LoadingMode.Local, language));
            _journeyReward.Set(await journeyRepository.GetJourneyReward(LoadingMode.Remote, language));
        }
        catch (Exception exception)
        {
            // Without the cloud the trophy that this device knows of stays.
            Log.Warning(exception);
        }
    }

    public void StartEvent()
    {
        // Both values come from the last update, so a second call finds Running and does nothing.
        if (_journeyState.Get() != Entities.Journey.JourneyState.Available || _journeyInfo.Get() is not { } announced)
            return;

        // The ten days count from the moment of setting off, not from the announced start:
        // announced for 1 May and begun on 4 May, the journey ends on 14 May.
        var journey = new JourneyInfo(announced.StartDate, WallClock.UtcNow.AddDays(DurationInDays), started: true, completed: false, CreateLevel(1));
        _journeyState.Set(Entities.Journey.JourneyState.Running);
        journeyRepository.SaveJourneyEvent(journey);
        _journeyInfo.Set(journey);
        RequestShowTutorial();
    }

    public bool TakeReward()
    {
        // If the record can't be read or there is none, nothing is changed and no trophy is given.
        if (!TryGetStored(out var journey) || journey is null)
            return false;

        // Closed twice, a journey still has but one trophy to give.
        var isRewarded = !journey.Completed && journey.GameSave?.LevelNumber >= LastLevel;
        // Set only after isRewarded was computed, which depends on the old value.
        journey.Completed = true;
        if (isRewarded)
            journeyRepository.TakeJourneyReward();

        _journeyState.Set(Entities.Journey.JourneyState.Completed);
        _journeyInfo.Set(journey);
        journeyRepository.SaveJourneyEvent(journey);
        return isRewarded;
    }

    public void RequestShowTutorial() => _requestShowTutorial.Accept(illustrationsRepository.GetJourneyTutorial());

    public void RequestUpdateState() => UpdateEvent();

    public void Dispose()
    {
        _disposables.Clear();
        journeyRepository.JourneyCompleted -= HandleJourneyCompleted;
    }

    private void HandleJourneyCompleted(object? sender, EventArgs e) => UpdateEvent();

    private void UpdateEvent()
    {
        // Unknown is not new: a journey begun here would be written over the stored one.
        if (!TryGetStored(out var stored))
            return;

        // Nothing stored means a first visit, and CreateJourney saves the new record at once.
        var journey = stored ?? CreateJourney();
        // Has to come before the checks of EndDate, which is still DateTime.MinValue here and
        // would count as long expired.
        if (!journey.Started)
        {
            _journeyState.Set(GetStateBeforeStart(journey.StartDate));
            _journeyInfo.Set(journey);
            return;
        }

        if (journey.Completed)
        {
            _journeyState.Set(Entities.Journey.JourneyState.Completed);
            // A closed journey stays visible until its ten days are over; after that the info is
            // null.
            _journeyInfo.Set(journey.EndDate > WallClock.UtcNow ? journey : null);
            return;
        }

        if (journey.EndDate <= WallClock.UtcNow && _journeyState.Get() != Entities.Journey.JourneyState.Available)
        {
            // Out of time with progress on the current level, the player gets the result page.
            // With no progress or no level, the journey is closed without one.
            if (journey.GameSave is { LevelProgress: not 0 })
                CompeteEvent(journey);
            else
                TakeReward();
            return;
        }

        if (journey.GameSave is { GameOver: true } played)
        {
            // A passed level leads to the next, a lost one is dealt again: level 7 gives 8 or 7.
            // Passing level 15 gives 16, which is beyond LastLevel and ends the journey.
            var next = played.Completed ? played.LevelNumber + 1 : played.LevelNumber;
            if (next > LastLevel)
            {
                CompeteEvent(journey);
                return;
            }

            // Changes only the object that is published below; nothing is saved here.
            journey.GameSave = CreateLevel(next);
        }

        _journeyState.Set(Entities.Journey.JourneyState.Running);
        _journeyInfo.Set(journey);
    }

    /// <returns>Whether it is known what is stored, which may be nothing.</returns>
    private bool TryGetStored(out JourneyInfo? journey)
    {
        journey = null;
        try
        {
            journey = journeyRepository.GetJourneyEvent();
            return true;
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return false;
        }
    }

    /// <summary>
    /// The journey starts a configured number of days after the later of first opening and sign-in:
    /// opened on day 3, signed in on day 5, with a setting of 2, it starts on day 7. Saving fixes
    /// that date, so a later change of the setting doesn't move it.
    /// </summary>
    private JourneyInfo CreateJourney()
    {
        var known = Math.Max(playerPrefsRepository.AppFirstOpenTime, playerPrefsRepository.PlayerSignInTime);
        var start = known.ToDateTime().AddDays(configRepository.GetJourneyStartTime());
        var journey = new JourneyInfo(start, DateTime.MinValue, started: false, completed: false, gameSave: null);
        journeyRepository.SaveJourneyEvent(journey);
        return journey;
    }

    /// <summary>
    /// The order of the cases matters, since a time past the start also passes the announcement
    /// check. With a start on 10 May and an announce time of 3, it is None until 7 May, then
    /// Announced, and Available from 10 May.
    /// </summary>
    private JourneyState GetStateBeforeStart(DateTime start) => WallClock.UtcNow switch
    {
        var now when now >= start => Entities.Journey.JourneyState.Available,
        var now when now >= start.AddDays(-configRepository.GetJourneyAnnounceTime()) => Entities.Journey.JourneyState.Announced,
        _ => Entities.Journey.JourneyState.None,
    };

    /// <summary>
    /// Publishes the end and asks for the result page, but leaves the record unmarked; TakeReward
    /// is what closes it.
    /// </summary>
    private void CompeteEvent(JourneyInfo journey)
    {
        _journeyState.Set(Entities.Journey.JourneyState.Completed);
        _journeyInfo.Set(journey);
        var level = journey.GameSave;
        // A level still open doesn't count: on level 8 unfinished 7 are passed, on level 15
        // completed 15, and without a level 0.
        var passed = level is null ? 0 : level.Completed ? level.LevelNumber : level.LevelNumber - 1;
        _receivedRewards.Accept(illustrationsRepository.GetJourneyResult(passed, level?.LevelNumber >= LastLevel));
    }

    private JourneyGameSave CreateLevel(int levelNumber)
    {
        var target = journeyGameTargetFunction.Execute(levelNumber);
        // The target goes in twice, the second time as a clone, so that the save doesn't hold the
        // same object in both places.
        return new(levelNumber, 0, GameOver: false, levelNumber == LastLevel, target, target.Clone(), GameSave: null, GameSaveJourneyCrystals: null);
    }
}
