/*
 * Makes the building blocks that the full-screen ad and the banner share. The helpers for scene
 * objects create a new child under the given parent and return its component, already styled, for
 * the caller to place or adjust; pictures are centred with a fixed size from the start.
 */
using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>The colours of our own ads, and what they are made of.</summary>
internal static class HouseAdLook
{
    public static readonly Color Green = Color.Hex("#21A97A");

    /// <summary>
    /// Text may shrink to half its size, such as 72 to 36, and wraps unless the caller turns that
    /// off.
    /// </summary>
    public static TextLabel Label(SceneObject parent, string text, FontFace face, float size, Color color) =>
        new SceneObject("Label", parent).Add<TextLabel>(label =>
        {
            (label.Text, label.Face, label.FontSize, label.MinFontSize) = (text, face, size, size / 2);
            (label.Color, label.Wrap) = (color, true);
        });

    /// <summary>
    /// The path names both the object and the sprite. Pictures let the pointer through, so the ring
    /// and the cross leave taps to the close button's face.
    /// </summary>
    public static Image Picture(SceneObject parent, string path, float size, Color color)
    {
        var picture = new SceneObject(path, parent);
        picture.Transform.Center(size, size);
        return picture.Add<Image>(image => (image.Sprite, image.CatchesPointer, image.Color) = (Resources.Load<Sprite>(path), false, color));
    }

    public static Panel Surface(SceneObject parent, string name, float radius, Color color) =>
        new SceneObject(name, parent).Add<Panel>(panel => (panel.CornerRadius, panel.Color, panel.CatchesPointer) = (radius, color, false));

    /// <summary>A number as the game shows it: by its picture, or in digits.</summary>
    public static Graphic Number(SceneObject parent, HouseAdBrand brand, int number, float digitSize, Color color) => brand.PictureOf is { } pictureOf
        ? Picture(parent, pictureOf(number), parent.Transform.Width, color)
        : Label(parent, Number(number), FontFace.Bold, digitSize, color);

    public static string Number(int number) => number.ToString(CultureInfo.CurrentCulture);
}
