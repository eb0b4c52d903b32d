/*
 * Shows which hint is active, with its description and count, and reports when the player gives it
 * up. SetData chooses the hint and remembers it; a touch on the panel and a press on the close
 * button both hand that remembered hint to OnCloseClickListener. Counts arrive separately through
 * SetHintCount, which also reaches hints that are not on show.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Stands in for the hint buttons while a hint waits for the cells that it is to work on.</summary>
public sealed partial class ActiveHintTooltipView : TooltipView
{
    private TouchView _touchView = null!;
    private AbstractButton _btnCloseHint = null!;
    private TextLabel _description = null!;
    private SceneObject _swapHint = null!;
    private SceneObject _eraserHint = null!;
    private SceneObject _bombHint = null!;
    private TextLabel _swapHintCounter = null!;
    private TextLabel _eraserHintCounter = null!;
    private TextLabel _bombHintCounter = null!;
    private GameHintIdViewModel _gameHint;

    /// <summary>Receives the hint that the player no longer wants to use.</summary>
    public Action<GameHintIdViewModel>? OnCloseClickListener { get; set; }

    public void SetData(HintTooltipViewModel data)
    {
        _gameHint = data.Hint;
        _description.Text = data.Description;
        // Each group is set on every call, so the one shown before goes off. For any other hint
        // all three are off and only the description remains.
        _swapHint.SetActive(data.Hint == GameHintIdViewModel.Swap);
        _eraserHint.SetActive(data.Hint == GameHintIdViewModel.Eraser);
        _bombHint.SetActive(data.Hint == GameHintIdViewModel.Bomb);
    }

    public void SetHintCount(GameHintIdViewModel hint, int count)
    {
        var counter = hint switch
        {
            GameHintIdViewModel.Swap => _swapHintCounter,
            GameHintIdViewModel.Eraser => _eraserHintCounter,
            GameHintIdViewModel.Bomb => _bombHintCounter,
            _ => null,
        };
        if (counter is not null)
            counter.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Passes None if no hint has been set yet, and does nothing without a listener.
    /// </summary>
    public void OnButtonCloseClicked() => OnCloseClickListener?.Invoke(_gameHint);

    protected override void OnCreateView()
    {
        _gameHint = GameHintIdViewModel.None;
        _touchView.OnTouchListener = _ => OnButtonCloseClicked();
        _btnCloseHint.OnClickListener = _ => OnButtonCloseClicked();
    }
}
