/*
 * Builds a wide tappable tile for one game variant, with the icon on the left, name and
 * description beside it, and a selection mark on the right. Build hands the tick to the base class
 * as Indicator and keeps the labels and the icon. These start without content, so the owner calls
 * the setters afterwards, in any order.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A variant to choose: the chosen one carries a tick and a rim.</summary>
public sealed class SelectableBrindleGameView : SelectableView
{
    private const float Height = 172;
    private const float IconWidth = 220;

    private TextLabel _gameName = null!;
    private TextLabel _gameDescription = null!;
    private GameIconView _gameIcon = null!;

    public static SelectableBrindleGameView Build(SceneObject parent, float width)
    {
        var face = Kit.Surface(parent, Color.White, 40, "SelectableGame");
        (face.Gradient, face.CatchesPointer) = (Palette.PrimaryGradient, true);
        var item = face.Object;
        item.Transform.Center(width, Height);
        // Tells a surrounding layout the same size as the transform has, so that the tile keeps it
        // in a list as well.
        item.Add<LayoutElement>(element => element.PreferredSize = new(width, Height));
        var iconPlace = new SceneObject("IconPlace", item);
        iconPlace.Transform.Place(new(0, 0.5f), IconWidth, Height - 36, 20);
        var icon = GameIconView.Build(iconPlace, Palette.OnColor);
        var name = Kit.Text(item, string.Empty, Kit.FontSize.Button, FontFace.Bold, Palette.OnColor, HorizontalAlign.Left);
        // The icon ends at 20 + 220 = 240, and the text starts at 264, a gap of 24. On the right,
        // the mark takes up 32 + 60 = 92, which the margins of 120 and 110 leave free.
        name.Transform.Top(60, 24, IconWidth + 44, 120);
        var description = Kit.Text(item, string.Empty, Kit.FontSize.Caption, color: Palette.OnColor, align: HorizontalAlign.Left);
        (description.Wrap, description.LineSpacing) = (true, 1.15f);
        description.Transform.Top(76, 84, IconWidth + 44, 110);

        var ring = Kit.Surface(item, Color.White, name: "Ring");
        (ring.Hollow, ring.BorderWidth, ring.BorderColor) = (true, 5, Palette.OnColor.WithAlpha(0.6f));
        ring.Transform.Place(new(1, 0.5f), 60, 60, -32);
        // Lies exactly over the ring, with the same size and place, and is made later so as to be
        // drawn on top. The ring itself stays on: choosing covers it and nothing moves.
        var chosen = Kit.Surface(item, Palette.OnColor, name: "Chosen");
        chosen.Transform.Place(new(1, 0.5f), 60, 60, -32);
        Kit.Icon(chosen.Object, Icons.Check, 38, Palette.Primary).Transform.Center(38, 38);
        // A new tile starts unchosen.
        chosen.Object.SetActive(false);
        return Kit.Tappable<SelectableBrindleGameView>(item, item, view =>
        {
            (view.Indicator, view._gameName, view._gameDescription, view._gameIcon) = (chosen, name, description, icon);
            view.SelfButton!.PressedScale = 0.98f;
        });
    }

    public void SetButtonVariant(GameVariant variant) => _gameIcon.SetIconVariant(variant);

    public void SetGameName(string name) => _gameName.Text = name;

    public void SetGameDescription(string description) => _gameDescription.Text = description;
}
