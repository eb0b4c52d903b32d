/*
 * Shows one piece of advice at a time, with a title, a text and a round button on either side. The
 * view keeps no list and no position: a button only calls its listener, and whoever listens
 * chooses the next advice and passes it to SetAdvice.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A card of advice to leaf through.</summary>
public sealed class GameAdviceView : View
{
    public const float Height = 400;

    private const float ButtonSize = 88;

    private AbstractButton _btnNextAdvice = null!;
    private AbstractButton _btnPrevAdvice = null!;
    private TextLabel _adviceTitle = null!;
    private TextLabel _adviceText = null!;

    /// <summary>
    /// Stored on the button itself, so it works only after Build, and setting it replaces the
    /// earlier listener.
    /// </summary>
    public Action<AbstractButton>? OnBtnNextAdviceClickListener
    {
        get => _btnNextAdvice.OnClickListener;
        set => _btnNextAdvice.OnClickListener = value;
    }

    public Action<AbstractButton>? OnBtnPrevAdviceClickListener
    {
        get => _btnPrevAdvice.OnClickListener;
        set => _btnPrevAdvice.OnClickListener = value;
    }

    /// <summary>Fills its parent.</summary>
    public static GameAdviceView Build(SceneObject parent)
    {
        var card = Kit.Card(parent);
        Kit.Icon(card, Icons.Lightbulb, 64, Palette.Reward).Transform.Place(new(0.5f, 1), 64, 64, 0, -36);
        var title = Kit.Text(card, string.Empty, Kit.FontSize.Button, FontFace.Bold);
        title.Transform.Top(64, 120, 48, 48);
        var text = Kit.Paragraph(card, string.Empty);
        // The title ends 120 + 64 = 184 below the top, and the text begins at 196. The 140 at each
        // side keeps it clear of the buttons, which reach 28 + 88 = 116 inward.
        text.Transform.Fill(140, 196, 140, 32);
        text.VerticalAlign = VerticalAlign.Top;
        var (previous, next) = (Kit.RoundButton(card, Icons.ChevronLeft, ButtonSize), Kit.RoundButton(card, Icons.ChevronRight, ButtonSize));
        previous.Transform.Place(new(0, 0.5f), ButtonSize, ButtonSize, 28, -40);
        next.Transform.Place(new(1, 0.5f), ButtonSize, ButtonSize, -28, -40);
        return card.Add<GameAdviceView>(view =>
            (view._btnPrevAdvice, view._btnNextAdvice, view._adviceTitle, view._adviceText) = (previous, next, title, text));
    }

    public void SetAdvice(string title, string text)
    {
        // Both labels are empty until the first call, and the strings are shown as given.
        _adviceTitle.Text = title;
        _adviceText.Text = text;
    }
}
