using System.Collections;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A strip of cards: in the middle while they fit, to be scrolled when they do not.</summary>
public sealed class CardsScrollView : View
{
    private Routine? _update;

    public ScrollArea Scroll { get; set; } = null!;

    /// <summary>Call it when a card has come or gone. Several calls in one frame are one.</summary>
    public void UpdateCards()
    {
        if (_update is null or { IsDone: true })
            _update = StartRoutine(Arrange());
    }

    /// <summary>Nothing is arranged while the page is hidden.</summary>
    protected override void OnEnableView()
    {
        base.OnEnableView();
        UpdateCards();
    }

    private IEnumerator Arrange()
    {
        yield return WaitEndOfFrame.Instance;
        var (room, width) = (Transform.Width, Scroll.Content.Width);
        Scroll.Horizontal = width > room;
        if (width <= room)
            Scroll.Content.AnchoredPosition = Scroll.Content.AnchoredPosition with { X = (room - width) / 2 };
    }
}
