/*
 * Starts the game as a new player and offers the tutorial screen to the tests: what shines, where
 * the hand is, and whether the prize is shown. TapEverythingThatShines repeats TapPair until the
 * prize appears. The cells, the hand and the state are looked up anew on each read, so they follow
 * the screen as it changes.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation;

namespace Kestrova.Zandle.Tests.Tutorial;

/// <summary>The first start of a new player.</summary>
internal sealed class TutorialOnScreen : IDisposable
{
    public TutorialOnScreen()
    {
        Game.UntilOpen("Tutorial").Host.Run(0.6f);
        Screen = Game.Scene<TutorialScene>().Object;
        // The button is found even while it is hidden, so whether it is its turn has to be asked
        // through IsActiveInHierarchy.
        AddNumbers = Screen.Find("AddNumbersButton")!;
    }

    public RunningGame Game { get; } = new(tutorialCompleted: false);

    public SceneObject Screen { get; }

    public SceneObject AddNumbers { get; }

    public IEnumerable<GameBoardCellView> Cells =>
        Screen.GetInChildren<GameBoardCellView>().Where(static cell => cell.Object.IsActiveInHierarchy);

    public IEnumerable<GameBoardCellView> Hinted => Cells.Where(static cell => cell.State == GameBoardCellView.ViewState.Hinted);

    /// <summary>The hand that can be seen.</summary>
    public PointerView? Hand =>
        Screen.GetInChildren<PointerView>().FirstOrDefault(static pointer => pointer.Object.Find("Content") is { IsActiveInHierarchy: true });

    public bool IsFinished => Screen.Find("Prize") is { IsActiveInHierarchy: true };

    public void TapEverythingThatShines()
    {
        while (!IsFinished)
            TapPair();
        Game.Host.Run(0.7f);
    }

    /// <summary>Taps the two digits that shine, or the button when there are none.</summary>
    public void TapPair()
    {
        // Waits for whichever comes first: a hinted pair, the button or the end. Without the last
        // one, the wait after the final pair would have nothing to wait for.
        Game.Host.Until(() => Hinted.Count() == 2 || AddNumbers.IsActiveInHierarchy || IsFinished);
        if (AddNumbers.IsActiveInHierarchy)
            Game.Host.Tap(AddNumbers);
        // The copy is needed because a tap changes the state by which Hinted filters, which could
        // drop the second cell from a running loop.
        foreach (var cell in Hinted.ToArray())
            Game.Host.Tap(cell);
        Game.Host.Run(0.7f);
    }

    public void Tap(string button) => Game.Host.Tap(Screen.GetInChildren<AbstractButton>()
        .First(view => view.Object.GetInChildren<TextLabel>().Any(label => label.Text == button)));

    public void Dispose() => Game.Dispose();
}
