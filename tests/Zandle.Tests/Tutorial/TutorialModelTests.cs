/*
 * Checks the course of the tutorial without a screen, by tapping numbers by their id on the model
 * and comparing the events it publishes. The constructor starts the tutorial and collects the
 * events from the beginning; Asked takes the pair to tap from the latest of them. Completion is
 * read from the preferences, which the model writes when the tutorial is finished or skipped.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Tutorial;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Tutorial;

public sealed class TutorialModelTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    /// <summary>
    /// Keeps the values in memory. The completed flag reads as false until the model sets it, which
    /// the loop over the hints relies on.
    /// </summary>
    private readonly IZandlePlayerPrefsRepository _prefs = PropertyBag.Create<IZandlePlayerPrefsRepository>(_ => { });
    private readonly List<TutorialEvent> _events = [];
    private readonly TutorialModel _tutorial;

    public TutorialModelTests()
    {
        _tutorial = new(new ZandleTutorialRepository(), _prefs);
        // Subscribing comes before the start, as the first step and its hinted pair are announced
        // there.
        _tutorial.OnTutorialEvent.Subscribe(_events.Add);
        _tutorial.Initialize();
        _tutorial.StartTutorial();
    }

    /// <summary>
    /// Makes a new list on each read. Tapping the second number starts the next substep, and a loop
    /// over the list still goes on with the pair it began with.
    /// </summary>
    private List<GameBoardNumber> Asked => _events.OfType<TutorialSubstepStartedEvent>().Last().HintedNumbers.ConvertAll(number => number);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Whoever_follows_the_hints_clears_the_board()
    {
        List<string> pairs = [];
        while (!_prefs.TutorialCompleted)
        {
            // In this step no pair can be tapped until numbers are added. Doing so brings the next
            // hint, so the same pass goes on to tap it.
            if (_events.OfType<TutorialStepStartedEvent>().Last().RequestedAction == TutorialAction.AddNumbers)
            {
                Assert.True(_tutorial.TryUseTutorialAddNumbersHint());
                pairs.Add("+");
            }

            pairs.Add(string.Concat(Asked.Select(number => number.Number)));
            Asked.ForEach(number => _tutorial.TryToggleTutorialNumber(number.Id));
        }

        // The two digits of a pair are equal or add up to ten, as in 55 and 37. The plus stands
        // for adding numbers.
        Assert.Equal(["55", "37", "91", "33", "64", "28", "+", "77", "22", "11"], pairs);
        // Nine flags for nine pairs, because adding numbers completes no substep. Rows vanish with
        // 28, 22 and 11.
        Assert.Equal([false, false, false, false, false, true, false, true, true], _events.OfType<TutorialSubstepCompletedEvent>().Select(step => step.RowsRemoved));
        Assert.Empty(_events.OfType<TutorialStepCompletedEvent>().Last().BoardNumbers);
        Assert.Equal(new TutorialCompletedEvent(false, 5, 6), _events[^1]);
    }

    [Fact]
    public void Other_taps_change_nothing()
    {
        var hinted = Asked;
        _tutorial.TryToggleTutorialNumber(hinted[0].Id);
        var events = _events.Count;

        // Tapping the chosen number again, ids that are not asked for, a second Initialize and the
        // add hint outside its step must publish nothing.
        _tutorial.TryToggleTutorialNumber(hinted[0].Id);
        _tutorial.TryToggleTutorialNumber(0);
        _tutorial.TryToggleTutorialNumber(99);
        _tutorial.Initialize();
        Assert.False(_tutorial.TryUseTutorialAddNumbersHint());
        Assert.Equal(events, _events.Count);

        _tutorial.TryToggleTutorialNumber(hinted[1].Id);
        // Index events holds the first new event after the tap, so the completion is the second
        // one.
        Assert.IsType<TutorialSubstepCompletedEvent>(_events[events + 1]);
    }

    [Fact]
    public void A_skipped_tutorial_does_not_come_again()
    {
        _tutorial.SkipTutorial();

        Assert.True(_prefs.TutorialCompleted);
        // Skipped right at the start, the tutorial reports 0 where a full run reports 5.
        Assert.Equal(new TutorialCompletedEvent(true, 0, 6), _events[^1]);
    }

    [Fact]
    public void Words_between_asterisks_stand_out() => Assert.Equal(
        "Tap <color=#FF8C06><b>+</b></color> or <color=#FF8C06><b>two</b></color>",
        ZandleTutorialRepository.GetFormattedMessage("Tap *+* or *two*"));
}
