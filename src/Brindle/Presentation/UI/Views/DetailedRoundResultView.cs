/*
 * Puts a title and a card around the values that RoundResultView builds. Instances are made
 * through Template, and SetTitle fills the heading, which is empty until then.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A round in the list of all rounds.</summary>
public sealed class DetailedRoundResultView : RoundResultView
{
    /// <summary>
    /// Title area, values and 24 of space at the bottom; lists can use it to size their rows.
    /// </summary>
    public const float CardHeight = TitleHeight + Height + 24;

    private const float TitleHeight = 92;
    private const float Inset = 24;

    private TextLabel _title = null!;

    public static Template<DetailedRoundResultView> Template { get; } = new(Build);

    public void SetTitle(string title) => _title.Text = title;

    private static DetailedRoundResultView Build(SceneObject parent)
    {
        var card = Kit.Surface(parent, Palette.Line.WithAlpha(0.5f), Kit.CardRadius, "Round").Object;
        var title = Kit.Text(card, string.Empty, Kit.FontSize.Caption, FontFace.Bold, Palette.MutedInk);
        // The title starts at 16 and is 92 - 24 = 68 high, so it ends at 84, exactly where the
        // values begin.
        title.Transform.Top(TitleHeight - 24, 16);
        var place = new SceneObject("Values", card);
        place.Transform.Fill(Inset, TitleHeight - 8, Inset);
        var view = Build<DetailedRoundResultView>(place);
        view._title = title;
        return view;
    }
}
