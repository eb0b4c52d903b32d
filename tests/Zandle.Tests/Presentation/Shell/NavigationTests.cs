/*
 * Walks from scene to scene in a headless game and checks which one ends up on top, what it is
 * given and what a dialog hands back. Tests that need an opener of their own start with
 * OnPlainScreen, which registers PlainScreen and NextScreen, two scenes that record what reaches
 * them. PlainScreen keeps the result of a message box, NextScreen counts how often it is entered.
 * That count is static and is set to zero by OnPlainScreen, so it holds for one test case at a
 * time.
 */
using System.Reflection;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Tests.Presentation.Results;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class NavigationTests
{
    [Fact]
    public void Every_scene_that_exists_can_be_opened()
    {
        ZandleGame.Install();
        var scenes = new[] { typeof(ZandleGame).Assembly, typeof(MessageBoxDialogScene).Assembly }
            .SelectMany(static assembly => assembly.GetTypes())
            .Select(static type => type.GetCustomAttribute<SceneAttributes>()?.SceneName)
            .OfType<string>()
            .ToList();

        Assert.NotEmpty(scenes);
        Assert.All(scenes, static name => Assert.True(SceneLoader.IsRegistered(name), name));
        // Distinct keeps the order, so the two lists differ as soon as two types claim one name.
        Assert.Equal(scenes.Distinct(), scenes);
    }

    /// <summary>
    /// The first placement has an ad, which stays in the way until Escape closes it; the second has
    /// none, and the next screen opens by itself.
    /// </summary>
    [Theory]
    [InlineData("interstitial_lightbulb_use", true)]
    [InlineData("interstitial_ad_break", false)]
    public void An_ad_between_two_screens_leads_to_the_second_once(string placement, bool hasAd)
    {
        using var game = OnPlainScreen();
        var args = new Bundle();
        SceneManager.Instance.OpenScene(OpenSceneParams.CreateParams(InterstitialAdScene.Endpoint)
            .SetSceneArgs(new InterstitialAdScene.OpenSceneArgs(new InterstitialAdViewModel(placement), NextScreen.Endpoint, args)).Create());

        game.Host.Run(2);
        Assert.Equal(hasAd, game.Ads.Screen is not null);
        if (hasAd)
        {
            Assert.Equal(InterstitialAdScene.Endpoint, game.Top);
            game.Host.Run(2).Press(Key.Escape).Run(1);
        }

        Assert.Equal(NextScreen.Endpoint, game.Top);
        // The very bundle given to the ad scene has to arrive, not a copy with the same contents.
        Assert.Same(args, game.Scene<NextScreen>().Args);
        // One opening shows that closing the ad did not lead on twice, and a time scale of 1 that
        // the clock runs at its usual pace afterwards.
        Assert.Equal((1, 1), (NextScreen.Openings, Clock.TimeScale));
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Cancel and Escape both give None, so the opener can tell a dismissed box from a refusal. The
    /// 42 given to the box has to come back with each answer.
    /// </summary>
    [Theory]
    [InlineData("positive", DialogResultVariant.Positive)]
    [InlineData("negative", DialogResultVariant.Negative)]
    [InlineData("cancel", DialogResultVariant.None)]
    [InlineData("escape", DialogResultVariant.None)]
    public void A_message_box_hands_back_the_answer_with_the_openers_number(string answer, DialogResultVariant variant)
    {
        using var game = OnPlainScreen();
        var screen = game.Scene<PlainScreen>();
        ZandleNavigator.Instance.OpenMessageBoxDialog(
            screen, MessageBoxDialogViewModel.CreateChoice("Are you sure?", "Your current game will be lost if you start a new one.", "Start new game", "Cancel", 42));
        game.UntilOpen(MessageBoxDialogScene.Endpoint);
        var box = game.Scene<MessageBoxDialogScene>();

        if (answer == "escape")
            game.Host.Press(Key.Escape);
        else
            game.Host.Tap(answer switch { "positive" => box.BtnPositive, "negative" => box.BtnNegative, _ => box.BtnCancel });
        // The answer reaches the opener through OnDialogResult, not necessarily within the tap, so
        // the test waits for it.
        game.Host.Until(() => screen.Answer is not null);

        Assert.Equal(new MessageBoxDialogResult(variant, 42), screen.Answer);
    }

    [Fact]
    public void A_double_tap_opens_a_dialog_and_a_later_one_beside_it_closes_it()
    {
        using var game = new RunningGame();
        game.Play().Host.Run(1);
        var settings = game.Scene<GameScene>().Object.GetInChildren<RoundButton>().ElementAt(1);

        // The second tap falls 0.1 after the first, while the dialog is still arriving, and must
        // neither open another nor close this one. The same spot tapped later lies beside the open
        // dialog and closes it.
        game.Host.Tap(settings).Run(0.1f).Tap(settings).Run(1);
        Assert.Equal(SettingsScene.Endpoint, game.Top);
        game.Host.Tap(settings).Run(1);
        Assert.Equal("Game", game.Top);
    }

    [Fact]
    public void A_message_box_shows_only_the_buttons_that_it_has_texts_for()
    {
        using var game = OnPlainScreen();
        ZandleNavigator.Instance.OpenMessageBoxDialog(game.Scene<PlainScreen>(), MessageBoxDialogViewModel.CreatePositive("Done", "All is well.", "OK", 1));
        game.UntilOpen(MessageBoxDialogScene.Endpoint);

        var box = game.Scene<MessageBoxDialogScene>();
        Assert.Equal((true, false), (box.BtnPositive.Object.IsActiveInHierarchy, box.BtnNegative.Object.IsActiveInHierarchy));
    }

    [Theory]
    [InlineData(true, DialogResultVariant.Positive)]
    [InlineData(false, DialogResultVariant.Negative)]
    public void Illustrations_tell_whether_they_were_read_to_the_end(bool reads, DialogResultVariant variant)
    {
        using var game = OnPlainScreen();
        var mapper = game.Application.GetPresentationMappersFactory().CreateIllustrationViewModelMapper();
        var pages = game.Application.GetRepositoriesFactory().CreateIllustrationsRepository().GetDailyChallengesInfo().ConvertAll(mapper.Map);
        ZandleNavigator.Instance.OpenIllustrationsDialog(
            game.Scene<PlainScreen>(), new IllustrationsDialogViewModel.Builder(pages, 7).SetContinueAction("Next").SetCompleteAction("End").Create());
        game.UntilOpen(IllustrationsDialogScene.Endpoint);
        var dialog = game.Scene<IllustrationsDialogScene>();
        game.Host.Run(0.3f);
        Assert.False(IsShown("End"));

        if (reads)
        {
            game.Host.Tap(Find("Next")).Run(1);
            // One step leads to the last page, so this holds as long as the repository gives two
            // illustrations.
            Assert.True(IsShown(pages[1].Description) && !IsShown("Next"));
            game.Host.Tap(Find("End"));
        }
        else
        {
            // Leaving by the first round button before the last page counts as Negative.
            game.Host.Tap(dialog.Object.GetInChildren<RoundButton>().First());
        }

        game.UntilOpen(PlainScreen.Endpoint);
        Assert.Equal(new IllustrationsDialogResult(variant, 7), dialog.Result);

        TextLabel Find(string text) => dialog.Object.GetInChildren<TextLabel>().First(label => label.Object.IsActiveInHierarchy && label.Text == text);
        bool IsShown(string text) => dialog.Object.GetInChildren<TextLabel>().Any(label => label.Object.IsActiveInHierarchy && label.Text == text);
    }

    [Fact]
    public void The_ground_stays_still_while_one_screen_follows_another()
    {
        using var game = new RunningGame();
        game.Play().Host.Run(1);
        // The corner pixel stands for the ground. It is compared in each of the 60 frames, so that
        // a flash lasting one frame is caught too.
        var before = game.Host.PixelAt(1, 1);
        ZandleNavigator.Instance.OpenGameResult(Endings.Classic(100, 200), null);
        for (var frame = 0; frame < 60; frame++)
            Assert.Equal(before, game.Host.Step().PixelAt(1, 1));

        Assert.Equal("GameResult", game.Top);
    }

    /// <summary>
    /// Gives back a game with PlainScreen on top; the caller disposes it. The faults are cleared
    /// last, so that a test's check of them covers its own steps and not the start.
    /// </summary>
    private static RunningGame OnPlainScreen()
    {
        var game = new RunningGame();
        game.Play();
        SceneRegistry.Register<PlainScreen>(static scene => Kit.Background(scene.Object));
        SceneRegistry.Register<NextScreen>(static _ => { });
        NextScreen.Openings = 0;
        ZandleNavigator.Instance.OpenScene(PlainScreen.Endpoint, null);
        game.UntilOpen(PlainScreen.Endpoint);
        game.Faults.Clear();
        return game;
    }

    [SceneAttributes(Endpoint)]
    private sealed class PlainScreen : ZandleScene
    {
        public const string Endpoint = "Plain";

        public MessageBoxDialogResult? Answer { get; private set; }

        /// <summary>
        /// A dialog of another type leaves null here, the same as no answer yet.
        /// </summary>
        protected override void OnDialogResult(SceneController dialog) => Answer = (dialog as MessageBoxDialogScene)?.Result;
    }

    [SceneAttributes(Endpoint)]
    private sealed class NextScreen : ZandleScene
    {
        public const string Endpoint = "Next";

        public static int Openings { get; set; }

        protected override void OnEnteredScene() => Openings++;
    }
}
