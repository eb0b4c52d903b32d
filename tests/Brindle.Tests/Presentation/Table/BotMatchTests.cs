/*
 * Starts two bot matches back to back and checks that a single table is laid, for the first
 * variant and with the winning score that the fast game setting selects.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Tests.Presentation.Table;

public sealed class BotMatchTests
{
    [Theory]
    [InlineData(false, 250)]
    [InlineData(true, 25)]
    public void Two_hasty_taps_lay_one_table_for_a_long_or_a_fast_game(bool isFast, int maxScore)
    {
        using var game = new RunningBrindle();
        game.UntilHome();
        new BrindleSettingsRepository().FastGameMode().Set(new(isFast ? OptionState.Enabled : OptionState.Disabled, isDefaultValue: false));
        var starts = new List<GameState>();
        var repository = new GameRepository();
        // Subscribed before either start, so a second game start would be collected too and make
        // Assert.Single fail.
        using var watch = repository.OnGameEvent().Filter(static gameEvent => gameEvent.Id == GameEventId.GameStart)
            .Subscribe(gameEvent => starts.Add(gameEvent.DataSnapshot!));
        var match = new BotMatch();

        var first = match.Start(BrindleGameId.AllFives);
        var second = match.Start(BrindleGameId.Draw);
        // Waiting for the second call as well gives it its full chance to lay a table before the
        // starts are counted.
        game.Host.Until(() => first.IsCompleted && second.IsCompleted);

        var start = Assert.Single(starts);
        Assert.Equal((GameId.AllFives, maxScore), (start.Game, start.MaxScore));
        Assert.True(repository.IsRoomFilled() && !repository.IsRoomOnline());
    }
}
