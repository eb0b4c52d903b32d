/*
 * Drives one simulated household through daily challenges for tests. At sets the player's clock
 * and returns the same object, so a time and an action can be chained; the play and calendar
 * methods then act on the game that Home holds at that moment. Repository and the models are built
 * anew on each use, so they read Home.Game afresh, while progress and cups live in Home. Dispose
 * ends the household before the clock it ran on.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Tests;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.DailyChallenges;

/// <summary>Plays daily challenges on several devices, in any part of the world.</summary>
internal sealed class ChallengePlayer : IDisposable, ILogDailyChallengesOpenFunction
{
    private readonly PlayerClock _clock = new("2027-01-01");

    public Household Home { get; } = Household.Playing();

    public NimbalDailyChallengesRepository Repository => new(
        new NimbalDailyChallengesMonthlySummaryMapper(new NimbalCatalogItemMapper()), new NimbalDailyChallengeResultMapper(), Home.Game);

    /// <summary>
    /// Adds up every item in the local inventory without a filter, so the sum equals the number of
    /// cups only while the household owns nothing else.
    /// </summary>
    public int Cups => Home.Wait(Home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Local)).Sum(static item => item.Amount);

    /// <param name="offset">Of the place's clock, in hours.</param>
    public ChallengePlayer At(string now, double offset = 0)
    {
        _clock.Set(now, offset);
        return this;
    }

    public DailyChallengesModel CreateModel() => new(
        Repository, new DailyChallengesPlayerPrefsRepository(), this, new GetDailyChallengesInfoFunction(new ZandleIllustrationsRepository()));

    /// <summary>Opens today's month and waits for all that is known of it.</summary>
    public ZandleDailyChallengesMonthModel OpenMonth()
    {
        var month = new ZandleDailyChallengesMonthModel(new GetDailyChallengeTargetScoreFunction(), Repository);
        month.Initialize(WallClock.Now);
        month.LoadData();
        // Lets the load finish, so that callers can read SelectedDay and Summary straight away.
        Home.Settle();
        return month;
    }

    /// <summary>Taps Play on the calendar and wins.</summary>
    public DateTime PlaySelectedDay()
    {
        var month = OpenMonth();
        DateTime? played = null;
        // The subscription has to come before StartGame, because the day is known only from this
        // event. If the start does not succeed by the time StartGame returns, played stays null
        // and the next line throws.
        using var start = month.OnStartGameSuccess.Subscribe(game => played = game.GameProperties.Day);
        month.StartGame(month.SelectedDay.Get()!.Value);
        Play(played!.Value, 100);
        return played.Value;
    }

    public void Play(DateTime day, int progress) => new TestPlayer(Home.Game).Repository.SaveDailyChallengeResult(day, progress, gameData: null);

    /// <summary>Looks at the calendar, which hands over the cups that wait.</summary>
    public List<DateTime> VisitCalendar()
    {
        using var model = CreateModel();
        List<DateTime> rewarded = [];
        // Rewards are taken inside the handler, so the list is filled once Settle returns;
        // subscribing after Initialize could miss the event.
        using var ready = model.OnInitialized.Subscribe(
            months => rewarded.AddRange(model.TakeRewards(months.MonthsToReward).Result.Select(static month => month.Id)));
        model.Initialize();
        Home.Settle();
        return rewarded;
    }

    public DailyChallengesMonthlySummary Summary() => OpenMonth().Summary.Get()!;

    public void Dispose()
    {
        Home.Dispose();
        _clock.Dispose();
    }

    /// <summary>
    /// CreateModel passes this object as the logger, so opening the calendar logs nothing.
    /// </summary>
    void ILogDailyChallengesOpenFunction.Execute()
    {
    }
}
