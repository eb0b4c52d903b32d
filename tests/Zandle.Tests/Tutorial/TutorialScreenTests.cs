/*
 * Plays the tutorial on the screen through TutorialOnScreen: by following the hints, by tapping at
 * random, by waiting and by leaving. Each test starts a game of its own and lets the host run
 * until the expected state appears, as hints, hand and dialogs take time to come up.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Engine;

namespace Kestrova.Zandle.Tests.Tutorial;

public sealed class TutorialScreenTests
{
    [Fact]
    public void Whoever_taps_what_shines_is_ready_and_plays()
    {
        using var tutorial = new TutorialOnScreen();
        tutorial.TapEverythingThatShines();
        Assert.True(tutorial.Game.Prefs.TutorialCompleted);

        tutorial.Tap("Restart");
        // The new pair has to be there first. While the prize still shows, TapEverythingThatShines
        // would return at once.
        tutorial.Game.Host.Until(() => tutorial.Hinted.Count() == 2);
        tutorial.TapEverythingThatShines();
        tutorial.Tap("Continue");
        tutorial.Game.UntilOpen("Game");
        Assert.Empty(tutorial.Game.Faults);
    }

    [Fact]
    public void Tapping_about_at_random_leads_to_the_end_too()
    {
        using var tutorial = new TutorialOnScreen();
        // The fixed seed gives the same row of choices in each run, so a failure can be repeated.
        var random = new Random(7);
        // The limit of 300 seconds turns a tutorial that got stuck into a failed check instead of
        // an endless loop.
        while (!tutorial.IsFinished && Clock.Time < 300)
        {
            SceneObject[] targets = [.. tutorial.Cells.Select(static cell => cell.Object), tutorial.AddNumbers];
            var target = targets[random.Next(targets.Length)];
            if (target.IsActiveInHierarchy)
                tutorial.Game.Host.Tap(target);
            // Time has to go on even when the hidden button was chosen and nothing was tapped.
            tutorial.Game.Host.Step();
        }

        Assert.True(tutorial.IsFinished);
        Assert.Empty(tutorial.Game.Faults);
    }

    [Fact]
    public void A_hand_shows_the_first_pair_and_later_the_button()
    {
        using var tutorial = new TutorialOnScreen();
        tutorial.Game.Host.Until(() => tutorial.Hand is not null, maxSeconds: 2);
        Assert.Contains(tutorial.Hinted, cell => cell.Id == tutorial.Hand!.Id);

        while (!tutorial.AddNumbers.IsActiveInHierarchy)
            tutorial.TapPair();
        tutorial.Game.Host.Until(() => tutorial.Hand is not null, maxSeconds: 3);
        Assert.Equal(tutorial.AddNumbers.Transform.WorldRect.Center.Y, tutorial.Hand!.Transform.WorldPosition.Y, 1f);
    }

    [Fact]
    public void The_hand_rests_while_nobody_is_there()
    {
        using var tutorial = new TutorialOnScreen();
        // After a minute without input the hand must have stopped moving, so that the host has
        // nothing new to draw.
        tutorial.Game.Host.Run(40).Picture();
        tutorial.Game.Host.Run(20);
        Assert.False(HeadlessHost.WouldDraw);

        // Moving the pointer is enough to bring the hand back; no tap is needed.
        tutorial.Game.Host.Move(default).Run(1);

        Assert.NotNull(tutorial.Hand);
    }

    [Fact]
    public void Leaving_asks_first()
    {
        using var tutorial = new TutorialOnScreen();
        tutorial.Game.Host.Press(Key.Escape);
        tutorial.Game.UntilOpen("MessageBoxDialog");
        tutorial.Game.Host.Tap(tutorial.Game.Scene<MessageBoxDialogScene>().BtnNegative);
        tutorial.Game.UntilOpen("Tutorial");
        Assert.False(tutorial.Game.Prefs.TutorialCompleted);
        // After staying, the tutorial must still work: a tapped pair is followed by the next two
        // hinted cells.
        tutorial.TapPair();
        Assert.Equal(2, tutorial.Hinted.Count());

        tutorial.Game.Host.Press(Key.Escape);
        tutorial.Game.UntilOpen("MessageBoxDialog");
        tutorial.Game.Host.Tap(tutorial.Game.Scene<MessageBoxDialogScene>().BtnPositive);
        tutorial.Game.UntilOpen("Game");
        // Leaving counts as completed, so the tutorial is not offered again.
        Assert.True(tutorial.Game.Prefs.TutorialCompleted);
        Assert.Empty(tutorial.Game.Faults);
    }
}
