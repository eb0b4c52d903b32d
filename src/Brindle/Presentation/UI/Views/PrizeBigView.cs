/*
 * Builds a prize tile of fixed size with a picture at the top and a wrapping text under it, both
 * filled in later through the setters.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A prize worth looking at: its picture above, its name or amount below.</summary>
public sealed class PrizeBigView : View
{
    public const float Width = 188;
    public const float Height = 260;

    private ImageView _image = null!;
    private TextLabel _label = null!;

    public static PrizeBigView Build(SceneObject parent)
    {
        var item = Kit.Surface(parent, Palette.Background.Evaluate(0.5f), 32, "Prize").Object;
        item.Transform.Center(Width, Height);
        item.Add<LayoutElement>(static element => element.PreferredSize = new(Width, Height));
        var image = Kit.Picture(item, 116, 116);
        // Ends 24 + 116 = 140 from the top, which is where the label starts. Change the picture's
        // size or offset and the 140 below must follow.
        image.Transform.Place(new(0.5f, 1), 116, 116, 0, -24);
        var label = Kit.Text(item, string.Empty, Kit.FontSize.Body, FontFace.Bold);
        // Leaves the text 188 - 16 = 172 in width and 260 - 140 - 12 = 108 in height.
        label.Transform.Fill(8, 140, 8, 12);
        (label.Wrap, label.LineSpacing) = (true, 1.1f); // medals have names of several words
        return item.Add<PrizeBigView>(view => (view._image, view._label) = (image, label));
    }

    public void SetText(string text) => _label.Text = text;

    public void SetImage(string path) => _image.SetImage(path);
}
