/*
 * Builds a counter from a picture, a number and a check mark, and swaps the number for the mark
 * once the kind is collected. Amount and completion are set separately: SetAmount(0) just writes
 * 0, so the caller also has to call SetCompleted, as ShowCrystals does.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A kind of crystal and how many of it are still to collect.</summary>
public sealed class JourneyTargetCrystalView : View
{
    private TextLabel _amount = null!;
    private SceneObject _completedIndicator = null!;

    public static JourneyTargetCrystalView Build(SceneObject parent, string imagePath)
    {
        var counter = new SceneObject("Crystal", parent);
        counter.Add<LayoutElement>(static element => element.PreferredSize = new(92, 108));
        var picture = new SceneObject("Picture", counter);
        // Side margins of 14 leave 92 - 28 = 64, so the picture's box is square. With the amount's
        // 42 below it, 106 of the 108 in height are used.
        picture.Transform.Top(64, 0, 14, 14);
        picture.Add<Image>(image => (image.Sprite, image.PreserveAspect, image.CatchesPointer) = (Resources.Load<Sprite>(imagePath), true, false));
        var amount = new SceneObject("Amount", counter);
        amount.Transform.Bottom(42);
        var label = amount.Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.MinFontSize, label.Color) = (FontFace.Bold, 38, 22, Palette.Ink));
        var done = new SceneObject("Completed", counter);
        done.Transform.Place(new(0.5f, 0), 38, 38, 0, 2);
        // Number shown and mark hidden is the same state that SetCompleted(false) gives.
        done.SetActive(false);
        // A radius of 19 is half of 38, which makes the panel a circle.
        done.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (Palette.Done, 19, false));
        var check = new SceneObject("Check", done);
        check.Transform.Center(26, 26);
        check.Add<Image>(static image => (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>("Images/Check"), Palette.OnColor, false));
        return counter.Add<JourneyTargetCrystalView>(view => (view._amount, view._completedIndicator) = (label, done));
    }

    public void SetAmount(int amount) => _amount.Text = amount.ToString(CultureInfo.InvariantCulture);

    public void SetCompleted(bool completed)
    {
        // Both stand at the counter's lower edge, so exactly one of them is switched on.
        _amount.Object.SetActive(!completed);
        _completedIndicator.SetActive(completed);
    }
}
