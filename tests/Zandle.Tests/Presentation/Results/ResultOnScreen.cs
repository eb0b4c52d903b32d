/*
 * Starts a game, opens one of the three result screens through the navigator and offers what is on
 * it to the tests. The factory methods pair an ending with the endpoint it must lead to, and the
 * private constructor waits until that scene is the root. Screen is taken once at that point, so
 * Star, Texts and Tap go on referring to the result even if the game moves elsewhere.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Tests.Presentation.Results;

/// <summary>The running game, in which a game has just ended.</summary>
internal sealed class ResultOnScreen : IDisposable
{
    /// <summary>
    /// The order matters: home must be reached before navigating, and a journey must be stored
    /// before its result screen opens and can read it.
    /// </summary>
    private ResultOnScreen(string endpoint, Action<IZandleNavigator> open, JourneyInfo? journey = null)
    {
        Game.UntilHome().Host.Run(0.5f);
        if (journey is not null)
            Store(journey);
        open(ZandleNavigator.Instance);
        // A root node may be there before its controller is, and the next line needs both.
        Game.Host.Until(() => SceneManager.Instance.GetRootNode() is { Controller: not null } root && root.Endpoint == endpoint);
        Screen = SceneManager.Instance.GetRootNode()!.Controller!.Object;
    }

    /// <summary>
    /// The initializer runs before the body of the constructor, so the game is already there when
    /// that begins.
    /// </summary>
    public RunningGame Game { get; } = new();

    public SceneObject Screen { get; }

    /// <summary>
    /// Takes the first image that is drawn by a fill amount, so another filled image placed before
    /// it would be found instead.
    /// </summary>
    public Image Star => Screen.GetInChildren<Image>().First(static image => image.Type == ImageType.Filled);

    public bool IsCelebrating => Screen.Find("Confetti")!.IsActive;

    /// <summary>What can be read, but for the digits of the board.</summary>
    public string[] Texts => [.. Screen.GetInChildren<TextLabel>()
        .Where(static label => label.Object.IsActiveInHierarchy && label.Text.Length > 0 && label.Object.GetInParents<GameBoardCellView>() is null)
        .Select(static label => label.Text)];

    public static ResultOnScreen OfClassic(int score, int bestScore, int rows = 6) =>
        new(GameResultScene.Endpoint, navigator => navigator.OpenGameResult(Endings.Classic(score, bestScore, rows), InterstitialAdViewModel.None));

    public static ResultOnScreen OfDaily(int score, int target) => new(
        DailyChallengeGameResultScene.Endpoint,
        navigator => navigator.OpenDailyChallengeGameResult(Endings.Daily(score, target), InterstitialAdViewModel.None));

    /// <param name="isStored">Whether the level belongs to the player's own journey, which is still running.</param>
    public static ResultOnScreen OfJourney(int level, int progress, bool isStored = false)
    {
        // The same ending goes to the navigator and into the stored journey, so the two agree on
        // level and progress.
        var ending = Endings.Journey(level, progress);
        return new(
            JourneyGameResultScene.Endpoint,
            navigator => navigator.OpenJourneyGameResult(ending, InterstitialAdViewModel.None),
            isStored ? new(DateTime.UtcNow.AddDays(-1), DateTime.UtcNow.AddDays(9), started: true, completed: false, ending.JourneyEvent) : null);
    }

    /// <summary>Until numbers have counted up.</summary>
    public ResultOnScreen Settle()
    {
        // Texts read earlier may still show a number on its way up.
        Game.Host.Run(1.5f);
        return this;
    }

    /// <summary>
    /// Finds an active button by the exact text of any label inside it, and fails if there is none.
    /// </summary>
    public void Tap(string button) => Game.Host.Tap(Screen.GetInChildren<AbstractButton>()
        .First(view => view.Object.IsActiveInHierarchy && view.Object.GetInChildren<TextLabel>().Any(label => label.Text == button)));

    public void Dispose() => Game.Dispose();

    /// <summary>The player has to be signed in first, which takes a moment.</summary>
    private void Store(JourneyInfo journey)
    {
        var journeys = Game.Application.GetRepositoriesFactory().CreateJourneyRepository();
        // Saves again at each poll until the journey reads back as started, because a save made
        // before the sign-in is complete may not stick.
        Game.Host.Until(() =>
        {
            journeys.SaveJourneyEvent(journey);
            return journeys.GetJourneyEvent() is { Started: true };
        });
    }
}
