/*
 * Searches for a game with no server at hand and checks that the matchmaking model ends up in an
 * offline room with a named bot, at the score that the fast game setting selects.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;

namespace Kestrova.Common.Tests.Presentation.Table;

public sealed class OfflineSearchTests
{
    [Theory]
    [InlineData(false, 250)]
    [InlineData(true, 25)]
    public void Without_a_server_a_bot_with_a_name_plays_a_long_or_a_fast_game(bool isFast, int maxScore)
    {
        using var game = new RunningBrindle();
        game.UntilHome();
        new BrindleSettingsRepository().FastGameMode().Set(new(isFast ? OptionState.Enabled : OptionState.Disabled, isDefaultValue: false));
        using var search = new BrindleMatchmakingModel();
        search.Connect();
        search.Login();

        search.FindGame(GameId.AllFives);
        // The event can be read as a current value that is none until a game starts, so no
        // subscription is needed before the search.
        game.Host.Until(() => !search.GameStartedEvent().Get().IsNone);

        var start = search.GameStartedEvent().Get().DataSnapshot!;
        Assert.Equal((GameId.AllFives, maxScore), (start.Game, start.MaxScore));
        // The name is checked after mapping, as the player would see it, not on the raw entity.
        Assert.NotEmpty(BrindlePlayerViewModelMapper.Default.Map(search.OpponentPlayer().Get()).Name);
        Assert.False(new GameRepository().IsRoomOnline());
    }
}
