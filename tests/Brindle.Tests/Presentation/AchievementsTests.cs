/*
 * Follows achievements from the inventory to the screen at three depths. The first test drives the
 * presenter alone, with spies as model and view, and compares the sequence of what the view is
 * told. The second binds a real item view by hand, and the third goes from the database through
 * the navigator to the running menu and its dialog. Each test first brings a RunningBrindle to its
 * home menu and disposes it at the end.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IAchievementsContract;

namespace Kestrova.Common.Tests.Presentation;

public sealed class AchievementsTests
{
    private static readonly List<PlayerInventoryItem> s_one = [Earned("one", 1)];
    /// <summary>
    /// Holds the same first item as s_one, so a remote answer with s_two is known to be newer only
    /// by the item it adds.
    /// </summary>
    private static readonly List<PlayerInventoryItem> s_two = [Earned("one", 1), Earned("two", 1500)];

    /// <summary>None stands for a failing call.</summary>
    public static TheoryData<List<PlayerInventoryItem>?, List<PlayerInventoryItem>?, string> Answers => new()
    {
        { [], [], "Loading Empty Loading Empty" },
        { null, null, "Loading Empty Loading Empty" },
        { [], s_one, "Loading Empty Loading Available 1" },
        { s_one, null, "Loading Available 1" },
        { s_one, [], "Loading Available 1" },
        { s_one, s_two, "Loading Available 1 Available 2" },
    };

    /// <summary>
    /// The string is the whole sequence, so one call too many fails a row as well. An empty or
    /// failed local answer shows Empty, and Loading comes again before the remote one. Once
    /// something is shown, a remote answer that is empty or fails changes nothing, and a fuller one
    /// replaces it without a second Loading: s_one, then s_two gives "Loading Available 1 Available
    /// 2".
    /// </summary>
    [Theory]
    [MemberData(nameof(Answers))]
    public void What_is_known_shows_until_something_newer_comes(List<PlayerInventoryItem>? local, List<PlayerInventoryItem>? remote, string shown)
    {
        using var game = new RunningBrindle().UntilHome();
        var model = Spy<IAchievementsModel>.Create();
        // Answers by the first argument and not by the method's name, so a model call that doesn't
        // start with a LoadingMode would fail in the cast. Modes other than Local get the remote
        // answer.
        model.Answer = (_, arguments) => ((LoadingMode)arguments[0]! == LoadingMode.Local ? local : remote) is { } items
            ? Task.FromResult(items)
            : Task.FromException<List<PlayerInventoryItem>>(new IOException());
        List<string> calls = [];
        var view = Spy<IAchievementsView>.Create();
        view.Answer = (_, arguments) =>
        {
            // A list is noted as its count and anything else as its text, so a state followed by a
            // list of one reads "Available 1".
            calls.Add(arguments[0] is List<AchievementViewModel> list ? $"{list.Count}" : $"{arguments[0]}");
            return null;
        };
        var presenter = new AchievementsPresenter(model.Object);
        presenter.AttachView(view.Object);

        presenter.LoadData();

        // No frame runs between LoadData and this line: both answers are completed tasks, and the
        // test counts on the presenter being through with them when LoadData returns.
        Assert.Equal(shown, string.Join(' ', calls));
    }

    [Fact]
    public void Only_what_was_earned_more_than_once_bears_a_number()
    {
        using var game = new RunningBrindle().UntilHome();
        var view = AchievementItemView.CreateTemplate(200).Create(game.Scene<MainMenuScene>().Object);

        AchievementItemViewBinder.Default.Bind(view, new("", "", "", "", 1500));
        Assert.Contains(view.Object.GetInChildren<TextLabel>(), static label => label.Text == "1,500" && label.Object.IsActiveInHierarchy);

        AchievementItemViewBinder.Default.Bind(view, new("", "", "", "", 1));
        // The same view is bound a second time, so the label that showed 1,500 has to be hidden
        // again and not just left unset.
        Assert.DoesNotContain(view.Object.GetInChildren<TextLabel>(), static label => label.Object.IsActiveInHierarchy);
    }

    [Fact]
    public void An_achievement_is_explained_once_however_often_it_is_tapped()
    {
        using var game = new RunningBrindle().UntilHome();
        // The inventory entry names the player and the catalog item by their ids, so both are
        // stored before it.
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.CatalogItems.InsertCatalogItem(new("ten", "achievement", "award", "tenWins", "Ten wins", "Won ten games", "", 0));
        CommonDatabase.PlayersInventory.InsertPlayerInventory(new PlayerInventoryEntry("ten", ClientData.PlayerId, 2));
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Achievements, withStartNewGameOption: false);
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Achievements);
        game.Host.Run(0.5f);
        var item = game.Scene<AchievementsFragmentScene>().Object.GetInChildren<AchievementItemView>().First();

        // The second tap comes before the dialog is waited for. The single Escape below must still
        // lead back to the menu, which a second dialog on top would prevent.
        game.Host.Tap(item).Tap(item);
        game.UntilOpen(AchievementDialogScene.Endpoint);
        Assert.Contains(game.Scene<AchievementDialogScene>().Object.GetInChildren<TextLabel>(), static label => label.Text == "Won ten games");
        game.Host.Press(Key.Escape);
        game.UntilHome().Host.Run(1);

        // The first Escape may close only the dialog and has to leave the page alone; the next one
        // goes from the page to Home.
        Assert.Equal(MainMenuPage.Achievements, game.Scene<MainMenuScene>().ActivePage);
        game.Host.Press(Key.Escape);
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Home);
        Assert.Empty(game.Faults);
    }

    private static PlayerInventoryItem Earned(string id, int amount) =>
        new(new(id, id, "", id, CatalogItemType.Achievement, CatalogItemClass.Award, "", 0, null), amount);
}
