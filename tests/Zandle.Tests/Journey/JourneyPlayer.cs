/*
 * Wires a real JourneyModel and JourneyRepository to a back end, in memory unless one is passed
 * in, and itself plays the clock, the sign-in and the language for them. The constructor sets the
 * clock and the first opening time before it opens the model, which reads them. Tests then drive
 * the journey through OnDay and Play, which change the day or the save and make the model update
 * itself, while rewards gather in Results. The clock is put in a static place, so Dispose has to
 * run to give the system clock back.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Journey;

/// <summary>A player who came to the game on 1 March 2026, and whose calendar the tests turn.</summary>
public sealed class JourneyPlayer : TimeProvider, INimbalAuthRepository<ZandleUser>, ILocalizationRepository, IDisposable
{
    /// <summary>
    /// Day 0 of the calendar. Noon UTC makes whole days fall on 12:00, so a start five days on is 6
    /// March 12:00.
    /// </summary>
    public static readonly DateTime Arrival = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Null when a running back end was passed in; this class then neither opens nor closes a host.
    /// </summary>
    private readonly HeadlessHost? _host;
    private readonly TestPlayer _player = new();
    private readonly EventsSource<ZandleUser> _users = new();

    /// <param name="nimbal">The running back end that keeps the journey; one in memory when none is given.</param>
    public JourneyPlayer(INimbalApplication? nimbal = null)
    {
        _host = nimbal is null ? new() : null;
        // Has to come before OpenJourney below, or the model would work out its first state from
        // the real date.
        WallClock.Source = this;
        _player.Prefs.AppFirstOpenTime = new DateTimeOffset(Arrival).ToUnixTimeSeconds();
        var crystals = new GameBoardJourneyCrystalMapper();
        Journeys = new JourneyRepository(
            new NimbalDataSourceMapper(),
            new JourneyEventMapper(new JourneyGameSaveMapper(
                new GameSaveMapper(new GameBoardNumberMapper()), new JourneyGameTargetMapper(new JourneyCrystalMapper()), crystals)),
            new JourneyEventSerializableMapper(new JourneyGameSaveSerializableMapper(
                new SerializableGameSaveMapper(new SerializableGameBoardNumberMapper()),
                new JourneyGameTargetSerializableMapper(new JourneyCrystalSerializableMapper()),
                new GameBoardJourneyCrystalSerializableMapper())),
            nimbal ?? _player.BackEnd);
        // Comes last because the model takes the repository and the preferences, and is
        // initialized at once.
        Journey = OpenJourney();
    }

    /// <summary>
    /// Subscribing throws, as do the unsupported methods below, so a test fails at once if the
    /// journey begins to use a part of the sign-in or language that is not played here.
    /// </summary>
    event EventHandler? INimbalAuthRepository<ZandleUser>.PlayerLeaving
    {
        add => throw new NotSupportedException();
        remove => throw new NotSupportedException();
    }

    event EventHandler? INimbalAuthRepository<ZandleUser>.PlayerLeft
    {
        add => throw new NotSupportedException();
        remove => throw new NotSupportedException();
    }

    /// <summary>
    /// Days since Arrival, with fractions allowed. Setting it moves the clock without telling the
    /// model; OnDay does both.
    /// </summary>
    public double Day { get; set; }

    public IJourneyRepository Journeys { get; }

    public IJourneyModel Journey { get; }

    public List<Illustration> Results { get; } = [];

    /// <summary>
    /// Holds the journey's record only when no other back end was given to the constructor.
    /// </summary>
    public MemoryBackEnd BackEnd => _player.BackEnd;

    public IZandlePlayerPrefsRepository Prefs => _player.Prefs;

    /// <summary>
    /// Arrival is of kind Utc and AddDays keeps that, so the result has offset zero wherever the
    /// tests run.
    /// </summary>
    public override DateTimeOffset GetUtcNow() => new(Arrival.AddDays(Day));

    public JourneyPlayer OnDay(double day)
    {
        Day = day;
        Journey.RequestUpdateState();
        return this;
    }

    /// <summary>A game on the present level comes to this progress.</summary>
    public JourneyPlayer Play(int progress, bool toTheEnd = true)
    {
        // Copies the present save with a new progress, so the level number and targets stay. The
        // model does not learn of it until the update on the next line, which judges the level.
        Journeys.SaveGame(Journey.JourneyInfo.Get()!.GameSave! with { LevelProgress = progress, GameOver = toTheEnd });
        Journey.RequestUpdateState();
        return this;
    }

    /// <summary>A classic game is saved in between.</summary>
    public void PlayClassic() => _player.Repository.SaveGame(TestGame.Save(Boards.Cells("1 2 3")));

    public JourneyPlayer ReachLevel(int level)
    {
        // Stops at the wanted level before a game is played on it, and plays nothing if the level
        // is already reached. The loop ends because a progress of 100 passes a level; if it did
        // not, this would run for ever.
        while (Journey.JourneyInfo.Get()!.GameSave!.LevelNumber < level)
            Play(100);
        return this;
    }

    public void Dispose()
    {
        Journey.Dispose();
        // System is here the static property inherited from TimeProvider, not the namespace.
        WallClock.Source = System;
        _host?.Dispose();
    }

    /// <summary>
    /// Nothing is sent through this source, so the model sees no change of user.
    /// </summary>
    public ISource<ZandleUser> OnUserChanged() => _users;

    /// <summary>
    /// The tests rely on the code "de": it comes back in the reward's title.
    /// </summary>
    public AppLocalization GetCurrentLocalization() => new(SystemLanguage.German, "DE Deutsch", "de");

    public Task<NimbalCredentials> GetCredentials() => throw new NotSupportedException();

    public Task<ZandleUser> Authorize() => throw new NotSupportedException();

    public Task DeleteAccount(string googleWebClientId) => throw new NotSupportedException();

    public Task<ZandleUser> Logout() => throw new NotSupportedException();

    public Task<ZandleUser> SignInWithGoogle(string webClientId) => throw new NotSupportedException();

    public Task<ZandleUser> SignInWithFacebook() => throw new NotSupportedException();

    public void Initialize() => throw new NotSupportedException();

    public List<AppLocalization> GetLocalizations() => throw new NotSupportedException();

    public bool HasChangeLanguageRequest() => throw new NotSupportedException();

    public SystemLanguage GetRequestedLanguage() => throw new NotSupportedException();

    public void RequestChangeLanguage(SystemLanguage language) => throw new NotSupportedException();

    private JourneyModel OpenJourney()
    {
        var journey = new JourneyModel(
            Journeys, new JourneyGameTargetFunction(), new ZandleIllustrationsRepository(), _player.Repository, Prefs, _player, this, this);
        // Subscribed before Initialize, so that rewards given out during it are caught as well.
        // Tests may clear Results, since the list itself stays the same.
        journey.OnReceivedRewards.Subscribe(Results.AddRange);
        journey.Initialize();
        return journey;
    }
}
