/*
 * Shows a flag on a round disc that serves as its rim and as the button's content. The disc starts
 * disabled and follows the picture, so no empty circle shows without a flag.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A round flag. Without a country nothing is drawn.</summary>
public sealed class CountryView : RoundButton
{
    private ImageView _image = null!;
    private Panel _frame = null!;

    public static CountryView Build(SceneObject parent, float diameter)
    {
        var frame = Kit.Surface(parent, Palette.Card, name: "Country");
        frame.Transform.Center(diameter, diameter);
        frame.Enabled = false;
        // For a diameter of 100 the flag measures 87, which leaves a rim of 6.5 all round.
        var size = diameter * 0.87f;
        var image = Kit.Picture(frame.Object, size, size);
        // The flag lets taps through to the button beneath it.
        image.Object.Get<CanvasGroup>()!.CatchesPointer = false;
        return frame.Object.Add<CountryView>(view => (view._image, view._frame, view.Content) = (image, frame, frame.Object));
    }

    public void SetImage(string country)
    {
        _image.SetImage(country);
        // Must come after SetImage, since it copies whether the picture is enabled for the new
        // country.
        _frame.Enabled = _image.Image.Enabled;
    }

    public override void Invalidate()
    {
        // A flag has its own colours.
    }
}
