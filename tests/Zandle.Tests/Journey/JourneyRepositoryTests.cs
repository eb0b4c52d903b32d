/*
 * Tests how a journey is written to the back end as JSON and read back, what happens when the back
 * end fails, and how a damaged record is replaced. Creating the JourneyPlayer already stores a
 * first journey, so each test finds a record under "journey-event" before it does anything.
 */
using System.Text.Json;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Tests.Journey;

public sealed class JourneyRepositoryTests : IDisposable
{
    private readonly JourneyPlayer _player = new();

    private string Stored => _player.BackEnd.Saves["journey-event"];

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_journey_that_has_not_begun_is_written_in_full()
    {
        // 1772798400 is 6 March 2026 12:00 UTC, five days after Arrival. The end, -62135596800, is
        // DateTime.MinValue in Unix seconds and stands for a journey not yet started.
        Assert.StartsWith(
            """{"_startDateTimestamp":1772798400,"_endDateTimestamp":-62135596800,"_started":false,"_completed":false,"_gameSave":{"_levelNumber":0,"_levelProgress":0,"_gameOver":false,"_isLastLevel":false,"_startTarget":{"_type":0,"_targetScore":0,"_targetCrystals":[],"_easyCrystals":[],"_hardCrystals":[],"_additionalCrystals":[]},"_currentTarget":{""",
            Stored);
        Assert.DoesNotContain("null", Stored);
        var journey = _player.Journeys.GetJourneyEvent()!;
        Assert.Equal(DateTime.MinValue, journey.EndDate);
        Assert.Equal(0, journey.GameSave!.LevelNumber);
    }

    [Fact]
    public void A_level_comes_back_as_it_was_stored()
    {
        _player.OnDay(5).Journey.StartEvent();
        var level = _player.ReachLevel(12).Journey.JourneyInfo.Get()!.GameSave!;
        // Takes one crystal off the current target in place. The sums below, 47 left against 48 at
        // the start, show that the start target does not share its crystals with the current one.
        level.CurrentTarget.TargetCrystals[0].Count--;
        _player.Journeys.SaveGame(level with
        {
            LevelProgress = 2,
            GameSave = new GameSave(2, [new(7, 0, 0, 5, dead: true)], 1, 30, 4, false, false, 1, 0, 12.5, 0, 2, 0, 0),
            GameSaveJourneyCrystals = [new(4, 7)],
        });

        var stored = _player.Journeys.GetJourneyEvent()!.GameSave!;
        Assert.Equal((12, 2), (stored.LevelNumber, stored.LevelProgress));
        Assert.Equal([(1, 14), (4, 12), (5, 10), (6, 7), (2, 4)], stored.CurrentTarget.TargetCrystals.Select(crystal => (crystal.Id, crystal.Count)));
        Assert.Equal(48, stored.StartTarget.GetJourneyCrystalsCount());
        Assert.Equal((5, true, 12.5), (stored.GameSave!.GameBoardNumbers[0].Number, stored.GameSave.GameBoardNumbers[0].IsDead, stored.GameSave.GameTime));
        Assert.Equal(new GameBoardJourneyCrystal(4, 7), Assert.Single(stored.GameSaveJourneyCrystals!));
        // Looks at the raw JSON as well, because a mapper pair that swapped the two numbers both
        // ways would still pass the comparison above. The second argument, 7, must be under
        // "_numberId".
        Assert.Equal(7, JsonDocument.Parse(Stored).RootElement.GetProperty("_gameSave").GetProperty("_boardCrystals")[0].GetProperty("_numberId").GetInt32());
    }

    [Fact]
    public void A_level_that_cannot_be_stored_does_not_stop_the_game()
    {
        var level = _player.Journeys.GetJourneyEvent()!.GameSave!;
        // The level and the text are read while the back end still works; afterwards SaveGame must
        // neither throw nor change the record.
        var stored = Stored;
        _player.BackEnd.IsBroken = true;

        _player.Journeys.SaveGame(level with { LevelProgress = 1 });

        Assert.Equal(stored, Stored);
    }

    /// <summary>
    /// The first text is cut off and is not valid JSON; the second is valid but has an empty save
    /// and lacks the other fields.
    /// </summary>
    [Theory]
    [InlineData("{\"_started\":")]
    [InlineData("{\"_gameSave\":{}}")]
    public void A_damaged_record_gives_way_to_a_new_journey(string text)
    {
        _player.BackEnd.Saves["journey-event"] = text;

        Assert.Equal(JourneyState.Available, _player.OnDay(6).Journey.JourneyState.Get());
        // The new start is again day 5, worked out from the first opening, and not day 6, when the
        // damage was found.
        Assert.Contains("1772798400", Stored);
    }
}
