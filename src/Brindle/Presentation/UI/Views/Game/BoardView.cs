using System.Numerics;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The cloth with the tiles that were played.</summary>
public sealed class BoardView : View
{
    public interface IViewListener
    {
        /// <param name="boardDice">The tile under the dragged one, if any.</param>
        void OnBoardConnectionDiceChanged(BoardView boardView, BoardDiceView? boardDice);

        void OnBoardDiceClickListener(BoardView boardView, BoardDiceView boardDice);
    }

    public IViewListener? Listener { get; set; }

    public bool IsVisible { get; private set; }

    /// <summary>How much of the cloth's lower part something else covers; the layout keeps out of it. At first the hand's row.</summary>
    public float CoveredHeight { get; set; }

    /// <summary>The returned view's object is the whole cloth: place it (1024 x 1236 on the reference screen).</summary>
    public static BoardView Build(SceneObject parent, DiceViewPoolManager pool) => throw new NotImplementedException();

    public void Initialize() => throw new NotImplementedException();

    public void SetBoardVisible(bool visible) => throw new NotImplementedException();

    public void SetBoardDices(List<BoardDiceViewModel> boardDices) => throw new NotImplementedException();

    public void SetCursorPosition(Vector3 position, bool thresholdPassed) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();

    public void PlayScoreAnimation() => throw new NotImplementedException();
}
