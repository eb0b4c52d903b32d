/*
 * Tests the profile dialog of another player: first the presenter alone, with models that know
 * something on the device and fail for the server, then the real dialog in a running game for an
 * id without any data. The generic Answer helper gives the three spied models the same behaviour,
 * so that they differ only in what the device knows.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IProfileDialogContract;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>The profile of somebody else.</summary>
public sealed class PlayerProfileTests
{
    [Fact]
    public void What_this_device_knows_stays_while_the_server_is_out_of_reach()
    {
        using var game = new RunningBrindle().UntilHome();
        var (players, statistics, achievements) = (Spy<IPlayersModel>.Create(), Spy<IGameStatisticsModel>.Create(), Spy<IAchievementsModel>.Create());
        players.Answer = static (_, arguments) => Answer(arguments, (PlayerProfile?)PlayerProfile.None);
        // The entry of type None has to be dropped, which leaves Draw with its 7 games as the
        // single one shown.
        statistics.Answer = static (_, arguments) => Answer<List<GameStatistics>>(
            arguments, [new(GameStatisticsType.None, 1, 1, 1, 1, 1, 1, 1, default), new(GameStatisticsType.Draw, 7, 1, 1, 1, 1, 1, 1, default)]);
        // The device knows an empty list, which must end as the Empty state although the server's
        // failure comes after it.
        achievements.Answer = static (_, arguments) => Answer<List<PlayerInventoryItem>>(arguments, []);
        var view = Spy<IProfileDialogView>.Create();
        var presenter = new ProfileDialogPresenter(statistics.Object, achievements.Object, players.Object);
        presenter.AttachView(view.Object);

        presenter.LoadData("mira");

        // One call only: the profile from the device is shown, and the failed request must not
        // send another over it.
        Assert.Single(view.Calls, static call => call.Name == nameof(IProfileDialogView.SetPlayerProfile));
        Assert.Equal(7, view.Last<List<GameStatisticsViewModel>>(nameof(IProfileDialogView.SetGameStatistics))!.Single().GamesPlayed);
        Assert.Equal(ContentState.Empty, view.Last<ContentState>(nameof(IProfileDialogView.SetPlayerAchievementsState)));
        // Each model must be asked exactly twice, the device first; the failure of the second
        // request leads to no third.
        foreach (var model in new[] { players.Calls, statistics.Calls, achievements.Calls })
            Assert.Equal([LoadingMode.Local, LoadingMode.Remote], model.Select(static call => (LoadingMode)call.Arguments[0]!));
    }

    [Fact]
    public void Somebody_whom_nobody_knows_opens_and_closes()
    {
        using var game = new RunningBrindle().UntilHome();

        BrindleNavigator.Instance.OpenPlayerProfileDialog("nobody");
        // The dialog stays open for a second, so that loading the unknown player can go wrong
        // before Escape closes it.
        game.UntilOpen(ProfileDialogScene.Endpoint).Host.Run(1).Press(Key.Escape);
        game.UntilOpen(MainMenuScene.Endpoint);

        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Chooses by the first argument, which has to be the LoadingMode in each spied call: Local
    /// gives what is known, anything else a failed task.
    /// </summary>
    private static Task<T> Answer<T>(object?[] arguments, T known) => (LoadingMode)arguments[0]! == LoadingMode.Local
        ? Task.FromResult(known)
        : Task.FromException<T>(new IOException());
}
