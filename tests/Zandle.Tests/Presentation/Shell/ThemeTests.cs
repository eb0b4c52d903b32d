/*
 * Opens each of four shared dialogs over the running game and applies the application themes to it
 * while it is open. Two things are checked: that the texts stay legible under each theme, and that
 * a repainted dialog equals, pixel for pixel, one opened afresh under the last theme. Open is used
 * for both appearances, so that content and timing are the same.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Presentation.UI.Navigation;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

/// <summary>The dialogs that both games use, under every theme that the player of one of them can choose.</summary>
public class ThemeTests
{
    [Theory]
    [InlineData(MessageBoxDialogScene.Endpoint)]
    [InlineData(ChoicesDialogScene.Endpoint)]
    [InlineData(IllustrationsDialogScene.Endpoint)]
    [InlineData(IdentityDialogScene.Endpoint)]
    public void An_open_dialog_takes_on_every_theme_and_stays_legible(string dialog)
    {
        using var game = new RunningGame(width: 1080, height: 1920);
        game.Play().UntilSignedIn();
        Open(game, dialog);

        List<string> illegible = [];
        foreach (var theme in StyleId.Application.Values)
        {
            // The notification makes the open dialog repaint; one frame has to pass before the
            // picture shows the new theme.
            EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, theme, notify: true);
            game.Host.Step();
            if (Environment.GetEnvironmentVariable("GALLERY_PICTURES") is { } folder)
                game.Host.SavePicture($"{folder}/{dialog}-{theme}.png");
            // Faults are gathered with the theme's name instead of failing at the first, so one
            // run lists them all.
            illegible.AddRange(Legibility.Faults(game.Host, SceneManager.Instance.GetTopNode()!.Controller!.Object).Select(text => $"{theme}: {text}"));
        }

        Assert.Empty(illegible);

        var repainted = game.Host.Pixels();
        // The last theme stays applied here, so the dialog opened next starts out in the colours
        // that the old one was repainted to.
        SceneManager.Instance.GetTopNode()!.Controller!.CloseScene();
        game.UntilOpen("Game");
        Open(game, dialog);
        Assert.True(repainted.AsSpan().SequenceEqual(game.Host.Pixels()), "A dialog that was open looks other than one that opens under the theme.");
        Assert.Empty(game.Faults);
    }

    private static void Open(RunningGame game, string dialog)
    {
        var opener = SceneManager.Instance.GetTopNode()!.Controller!;
        switch (dialog)
        {
            case MessageBoxDialogScene.Endpoint:
                ZandleNavigator.Instance.OpenMessageBoxDialog(
                    opener, MessageBoxDialogViewModel.CreateChoice("Are you sure?", "Your current game will be lost if you start a new one.", "Start new game", "Cancel", 1));
                break;
            case ChoicesDialogScene.Endpoint:
                ZandleNavigator.Instance.OpenChoicesDialog(opener, new("Language", [new(1, "English", "Some texts are only in English."), new(2, "Deutsch", null)], 1, 1));
                break;
            case IllustrationsDialogScene.Endpoint:
                var page = new IllustrationViewModel("Illustrations/daily-challenges-info-1", "Daily challenges", "A new one every day.") { TimerLabel = "3 days left" };
                ZandleNavigator.Instance.OpenIllustrationsDialog(opener, new([page], "Next", "Close", 1));
                break;
            default:
                // The wrong credential is passed so that the dialog has an error to show as well;
                // nobody waits for the answer.
                _ = new IdentityDialog().Ask(new(CloudProviders.Google, [new("1", "Ada", "ada@example.org")], CloudErrorCode.WrongCredential));
                break;
        }

        game.UntilOpen(dialog).Host.Run(1);
    }
}
