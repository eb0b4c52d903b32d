/*
 * Checks what a SceneController lives through when its scene is opened, hidden or unloaded from
 * outside the SceneManager, and how its posted actions are timed. Most tests start a StoryGame,
 * act on the host or on the scene object, and compare the journal that the scenes write. The last
 * one registers a scene of its own to follow the shared camera and event system from scene to
 * scene.
 */
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Scenes;

public sealed class SceneControllerTests
{
    [Fact]
    public void The_games_first_scene_has_arrived_when_it_is_created()
    {
        using var game = new StoryGame();
        game.Host.Open("Menu");
        // The host opens this scene directly, so there is no way in to play and "entered" comes
        // even before "create". A dialog opened through the manager is entered last.
        Assert.Equal(["Menu entered", "Menu create", "Menu enable", "Menu start"], game.Journal);
    }

    [Fact]
    public void A_scene_unloaded_by_others_still_exits_once_before_it_is_destroyed()
    {
        using var game = new StoryGame().Start();
        // The manager is bypassed here, so there is no "out" line and "exit" comes after
        // "disable", but still before "destroy".
        SceneLoader.Unload(game["Menu"].SceneId);
        game.Host.Step();
        Assert.Equal(["Menu disable", "Menu exit", "Menu destroy"], game.Journal);
        Assert.Null(game.Manager.GetRootNode());
    }

    [Fact]
    public void A_hidden_scene_hears_neither_the_back_key_nor_a_resume_until_it_shows_again()
    {
        using var game = new StoryGame().Start();
        var menu = game["Menu"];
        menu.Object.SetActive(false);
        game.Host.Press(Key.Escape);
        Assert.Equal(["Menu disable"], game.Journal);

        menu.Object.SetActive(true);
        game.Journal.Clear();
        // Losing the focus gives only "blur"; regaining it gives "resume" and then "focus".
        game.Host.Press(Key.Escape).SetFocus(false).SetFocus(true);
        Assert.Equal(["Menu back", "Menu blur", "Menu resume", "Menu focus"], game.Journal);
        // The key press only told Menu about it and closed nothing, so the manager can still
        // change screens.
        Assert.True(game.Screen("Game"));
    }

    [Fact]
    public void Posted_actions_wait_in_real_time()
    {
        using var game = new StoryGame().Start();
        // Game time stands still from here on, so a delay counted in it would never run out.
        Clock.TimeScale = 0;
        List<string> done = [];
        game["Menu"].Post(() => done.Add("next frame"));
        // A delay of 0 does not run at once: like Post, it waits for the next frame.
        game["Menu"].PostDelay(() => done.Add("no delay"), 0);
        game["Menu"].PostDelay(() => done.Add("later"), 1.5f);
        Assert.Empty(done);
        game.Host.Step();
        Assert.Equal(["next frame", "no delay"], done);
        // Together with the step before, this stays short of 1.5 seconds; the next 0.2 go past it.
        game.Host.Run(1.4f);
        Assert.Equal(2, done.Count);
        game.Host.Run(0.2f);
        Assert.Equal("later", done[^1]);
    }

    [Fact]
    public void Only_the_first_interface_camera_and_event_system_stay()
    {
        using var game = new StoryGame();
        SceneLoader.Register("Holders", static scene =>
        {
            new SceneObject("Camera", scene).Add<UICamera>();
            new SceneObject("Events", scene).Add<UIEventSystem>();
            new SceneObject("After", scene).Add<UICanvas>();
        });
        var first = game.Host.Open("Holders");
        var camera = UICamera.Instance;
        Assert.NotNull(camera);
        // Camera and Events have left the scene's roots, and only the plain canvas remains.
        Assert.Equal(["After"], first.Roots.Select(static root => root.Name));
        Assert.True(first.Roots[0].IsActiveInHierarchy, "objects that leave their scene must not hide the next one");

        var second = game.Host.Open("Holders");
        // The camera came from this first scene, yet it has to outlive it. The second scene's own
        // camera and event system are gone, as its roots show.
        SceneLoader.Unload(first);
        game.Host.Step();
        Assert.Same(camera, UICamera.Instance);
        Assert.False(camera.IsDestroyed);
        Assert.Equal(["After"], second.Roots.Select(static root => root.Name));
    }
}
