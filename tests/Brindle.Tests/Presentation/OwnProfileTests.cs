/*
 * Tests the player's own profile page and its editor. One test drives the presenter alone, between
 * spied models and a spied view; the others run the whole game without a window and tap and type
 * in its scenes. The editor tests share the _game field: OpenEditor sets it, and Editor, Field and
 * Retype read it, so OpenEditor has to run first. Editor and Field look up the scene at each use,
 * so they also find an editor that was closed and opened again.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IMyProfileFragmentContract;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>What the player sees of himself, and changes.</summary>
public sealed class OwnProfileTests
{
    /// <summary>
    /// Null until OpenEditor assigns it. The test disposes the game through its own using variable,
    /// which refers to the same object.
    /// </summary>
    private RunningBrindle _game = null!;

    private EditMyProfileScene Editor => _game.Scene<EditMyProfileScene>();

    /// <summary>
    /// Single demands exactly one text field in the editor and throws on none or on a second.
    /// </summary>
    private TextField Field => Editor.Object.GetInChildren<TextField>().Single();

    [Fact]
    public void The_server_is_asked_though_the_cache_fails_and_what_is_shown_outlives_a_failure()
    {
        using var game = new RunningBrindle().UntilHome();
        var statistics = Spy<IGameStatisticsModel>.Create();
        // The device fails and the server answers with two entries. The view must end up with
        // Block alone, so the entry of type None has to be dropped on the way.
        statistics.Answer = static (_, arguments) => arguments[0] is LoadingMode.Local
            ? Task.FromException<List<GameStatistics>>(new IOException())
            : Task.FromResult(new List<GameStatistics> { Played(GameStatisticsType.None), Played(GameStatisticsType.Block) });
        var players = Spy<IPlayersModel>.Create();
        // Here it is the other way round: only the device knows Mira. Her name can be shown at the
        // end only if the server's failure does not wipe it out.
        players.Answer = static (_, arguments) => arguments[0] is LoadingMode.Local
            ? Task.FromResult<PlayerProfile?>(new("me", "me", "Mira", "fox", "it", isMe: true, DateTime.UnixEpoch, DateTime.UnixEpoch, null))
            : Task.FromException<PlayerProfile?>(new IOException());
        var leagues = Spy<ILeaguesModel>.Create();
        // This throws from the call itself instead of returning a failed task, so the presenter
        // has to endure both kinds of failure.
        leagues.Answer = static (_, _) => throw new IOException();
        var view = Spy<IMyProfileFragmentView>.Create();
        var presenter = new MyProfileFragmentPresenter(statistics.Object, players.Object, leagues.Object);
        presenter.AttachView(view.Object);

        // Each answer is a finished task or an immediate exception, so the assertions follow
        // without a step of the game.
        presenter.LoadData();

        Assert.Equal(StatisticsVariant.Block, Assert.Single(view.Last<List<GameStatisticsViewModel>>(nameof(IMyProfileFragmentView.SetGameStatistics))!).Variant);
        Assert.Equal("Mira", view.Last<PlayerProfileViewModel>(nameof(IMyProfileFragmentView.SetPlayerProfile))!.Name);
    }

    [Fact]
    public void A_game_never_played_has_no_section_and_the_others_tell_their_figures()
    {
        using var game = new RunningBrindle().UntilHome();
        var page = OpenPage(game);

        // Two of the page's four sections get statistics; the other two must be switched off. The
        // 5000 from Played has to appear with a group separator.
        page.SetGameStatistics([.. new[] { GameStatisticsType.Overall, GameStatisticsType.Draw }.Select(Played).Select(GameStatisticsViewModelMapper.Default.Map)]);

        var sections = page.Object.GetInChildren<GameStatisticsSectionView>().ToList();
        Assert.Equal([true, false, true, false], sections.Select(static section => section.Object.IsActive));
        Assert.Contains("5,000", sections[2].Object.GetInChildren<TextLabel>().Select(static label => label.Text));
    }

    [Fact]
    public void Leaving_with_changes_asks_and_an_emptied_name_is_none()
    {
        using var game = OpenEditor();
        var name = Field.Text;

        // An empty name does not count as a change: Escape leads straight to the menu, with no
        // question in between.
        Retype("");
        _game.Host.Press(Key.Escape);
        _game.UntilOpen(MainMenuScene.Endpoint);

        OpenEditor(game);
        Retype("Nora");
        _game.Host.Press(Key.Escape);
        // Escape on the question means staying: the editor comes back with the typed name still in
        // it.
        _game.UntilOpen(MessageBoxDialogScene.Endpoint).Host.Press(Key.Escape);
        _game.UntilOpen(EditMyProfileScene.Endpoint);
        Assert.Equal("Nora", Field.Text);

        _game.Host.Run(0.5f).Press(Key.Escape);
        // The negative button leaves without saving, so the stored name must still equal the one
        // read when the editor first opened.
        _game.UntilOpen(MessageBoxDialogScene.Endpoint).Host.Tap(_game.Scene<MessageBoxDialogScene>().BtnNegative);
        _game.UntilHome();
        Assert.Equal(name, new BrindlePlayerPrefsRepository().UserName);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void A_tapped_picture_wears_the_mark_alone_and_an_empty_place_takes_no_taps()
    {
        using var game = OpenEditor();
        // Views that are switched off or hidden are left out, so the indexes below count only
        // pictures that can be tapped. At least four are needed.
        var pictures = Editor.Object.GetInChildren<SelectableAvatarView>().Where(static view => view.IsActiveAndEnabled && view.Object.IsActiveInHierarchy).ToList();
        Assert.True(pictures[0].IsSelected);

        _game.Host.Tap(pictures[3]).Run(0.3f);

        Assert.Same(pictures[3], Assert.Single(pictures, static view => view.IsSelected));
        // Three ids fill two rows. The first row has "b" at the bottom; the second still has a
        // bottom place, but with a null id.
        var rows = AvatarsResourcesRowItemViewModelMapper.Default.Map(["a", "b", "c"]);
        Assert.Equal(["b", null], rows.Select(static row => row.Bottom!.Id));
    }

    [Fact]
    public void A_new_name_and_country_are_taken_by_the_server_and_shown_at_once()
    {
        // Comes before the game because its constructor sets where the server program and its data
        // lie. Using variables are disposed in reverse, so the game also ends before the server
        // does.
        using var server = new ServerProcess();
        using var game = new RunningBrindle().UntilHome();
        // Waits until the player's row in the local database has a nickname. The pattern is false
        // for a missing row, a null name and an empty one.
        game.UntilServed(static () => CommonDatabase.Players.SelectPlayer(ClientData.PlayerId) is { Nickname.Length: > 0 });
        OpenEditor(game);
        // The spaces must be trimmed: both the page and the server are later expected to hold
        // exactly "Nora".
        Retype("  Nora  ");
        _game.Host.Tap(Editor.Object.GetInChildren<SelectableCountryView>().First(static view => view is { IsSelected: false, Object.IsActiveInHierarchy: true }));

        // The button that sends the changes is found by position, as the last PositiveButton in
        // the editor. Another one added behind it would be tapped instead.
        _game.Host.Tap(Editor.Object.GetInChildren<PositiveButton>().Last());
        game.UntilServed(() => _game.Top != EditMyProfileScene.Endpoint);
        _game.UntilHome();
        Assert.Contains("Nora", OpenPage(game).Object.GetInChildren<TextLabel>().Select(static label => label.Text));
        var profile = new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null);
        // The game is stepped until the task is done, so that reading Result below does not block
        // the thread that steps it.
        game.UntilServed(() => profile.IsCompleted);
        Assert.Equal("Nora", profile.Result!.Nickname);
        Assert.Empty(_game.Faults);
    }

    private static GameStatistics Played(GameStatisticsType type) => new(type, 40, 30, 10, 160, 100, 60, 5000, new(1, 5, 9));

    private static MyProfileFragmentScene OpenPage(RunningBrindle game)
    {
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Profile, withStartNewGameOption: false);
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Profile).Run(1);
        return game.Scene<MyProfileFragmentScene>();
    }

    private RunningBrindle OpenEditor(RunningBrindle? running = null)
    {
        _game = running ?? new RunningBrindle().UntilHome();
        // The player needs a row before the editor opens. With a game that is passed in this can
        // run a second time, so a row already there must be tolerated.
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        BrindleNavigator.Instance.OpenProfileEditor();
        _game.UntilOpen(EditMyProfileScene.Endpoint);
        // The editor counts as open before its pictures are visible, so the wait goes on until at
        // least one is.
        _game.Host.Until(() => Editor.Object.GetInChildren<SelectableAvatarView>().Any(static view => view.Object.IsActiveInHierarchy)).Run(0.5f);
        return _game;
    }

    /// <summary>
    /// Sends one backspace for each character in the field and then the new name: over a field of
    /// four letters, "Nora" becomes four backspaces and "Nora". The caret has to stand at the end
    /// after the tap.
    /// </summary>
    private void Retype(string name) => _game.Host.Tap(Field).Type(new string('\b', Field.Text.Length) + name).Run(0.1f);
}
