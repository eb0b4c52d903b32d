using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>
/// Builds every view of the game in its one look. Call it while a scene or a template is being built, and place what it
/// returns with its transform; in a row or column it asks for the room that it needs.
/// </summary>
public static partial class Kit
{
    /// <summary>Width of a screen's content; wider windows leave room beside it.</summary>
    public const float ContentWidth = 984;

    public const float CardRadius = 44;

    /// <summary>Large enough to make any end round.</summary>
    private const float Round = 999;

    private const float LipHeight = 12;

    /// <summary>The heights of texts. A screen gets along with four of them.</summary>
    public static class FontSize
    {
        public const float Caption = 32;
        public const float Body = 40;
        public const float Button = 48;
        public const float Title = 58;
        public const float Score = 84;
    }

    /// <summary>A label that follows the language and shrinks rather than being cut off.</summary>
    public static TextLabel Text(
        SceneObject parent, KitText text, float size = FontSize.Body, FontFace face = FontFace.Regular, Color? color = null, HorizontalAlign align = HorizontalAlign.Center)
    {
        var label = new SceneObject("Text", parent).Add<TextLabel>(label =>
        {
            (label.FontSize, label.MinFontSize, label.Face, label.Align) = (size, size * 0.5f, face, align);
            label.Color = color ?? Palette.Ink;
        });
        label.Object.Add<LocalizedText>(localized =>
        {
            localized.Target = label;
            if (text.Literal is not null)
                localized.SetLocalizedText(text.Literal);
            else
                localized.SetLocalizedText(text.Id);
        });
        return label;
    }

    /// <summary>A text of several lines in the quieter colour.</summary>
    public static TextLabel Paragraph(SceneObject parent, KitText text, float size = FontSize.Body, HorizontalAlign align = HorizontalAlign.Center)
    {
        var label = Text(parent, text, size, color: Palette.MutedInk, align: align);
        label.Wrap = true;
        return label;
    }

    /// <summary>One of <see cref="Icons"/>, in any colour.</summary>
    public static Graphic Icon(SceneObject parent, string icon, float size, Color color)
    {
        var item = Item(parent, "Icon", size, size);
        item.Get<LayoutElement>()!.MinSize = new(size, size);
        return item.Add<Image>(image =>
        {
            (image.Sprite, image.PreserveAspect, image.CatchesPointer) = (Resources.Load<Sprite>(icon), true, false);
            image.Color = color;
        });
    }

    /// <summary>A plain surface with round corners.</summary>
    public static Panel Surface(SceneObject parent, Color color, float radius = Round, string name = "Surface") =>
        new SceneObject(name, parent).Add<Panel>(panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (color, radius, false));

    /// <summary>A white card with a soft shadow.</summary>
    public static SceneObject Card(SceneObject parent, float radius = CardRadius)
    {
        var panel = Surface(parent, Palette.Card, radius, "Card");
        (panel.Shadow, panel.CatchesPointer) = (SoftShadow, true);
        return panel.Object;
    }

    /// <summary>The light ground of a screen, as large as the window.</summary>
    public static SceneObject Background(SceneObject parent)
    {
        var panel = Surface(parent, Color.White, 0, "Background");
        (panel.Gradient, panel.CatchesPointer) = (Palette.Background, true);
        var picture = new SceneObject("Picture", panel.Object).Add<Image>(static image => (image.Type, image.CatchesPointer) = (ImageType.Repeated, false));
        picture.Object.Add<ThemePictureView>(view => view.Image = picture);
        return panel.Object;
    }

    /// <summary>A part of the screen that is never wider than content should be, from the upper to the lower edge.</summary>
    public static SceneObject Column(SceneObject parent, float width = ContentWidth)
    {
        var column = new SceneObject("Content", parent);
        (column.Transform.AnchorMin, column.Transform.AnchorMax) = (new(0.5f, 0), new(0.5f, 1));
        column.Transform.SizeDelta = new(width, 0);
        return column;
    }

    private static Shadow SoftShadow => new(Palette.Shadow, 10, 36);

    private static Shadow SmallShadow => new(Palette.Shadow, 6, 20);

    private static SceneObject Item(SceneObject parent, string name, float width, float height)
    {
        var item = new SceneObject(name, parent);
        item.Transform.Center(width, height);
        item.Add<LayoutElement>(element => element.PreferredSize = new(width, height));
        return item;
    }

    /// <summary>Makes an object as wide as the text in it.</summary>
    public static void FitWidth(SceneObject item, float height, float min, float max, float padding)
    {
        item.Transform.Center(min, height);
        item.Add<RowLayout>(row => row.Padding = new(padding, 0, padding, 0));
        item.Add<LayoutElement>(element => (element.MinSize, element.PreferredSize) = (new(min, height), new(-1, height)));
        item.Add<PelluxContentSizeFitter>(fitter => (fitter.horizontalFit, fitter.MaxSize) = (PelluxContentSizeFitter.FitMode.PreferredSize, new(max, height)));
    }

    private static SceneObject Group(SceneObject parent, string name, bool active = true)
    {
        var group = new SceneObject(name, parent);
        group.SetActive(active);
        return group;
    }
}
