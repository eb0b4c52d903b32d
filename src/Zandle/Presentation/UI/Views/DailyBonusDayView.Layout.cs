/*
 * Builds the tile of one bonus day and hands its changing parts to the view. Later children lie
 * over earlier ones, so the order of creation is the order of the layers: ground, active face,
 * lightbulbs, completed face, and the two texts on top. Both faces start hidden, and SetActive and
 * SetCompleted in the other half of the class switch them on.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class DailyBonusDayView
{
    private const float Height = 236;
    private const float Radius = 32;

    public static DailyBonusDayView Build(SceneObject row, float width, bool isLast)
    {
        var tile = ResultParts.Slot(row, "Day", width, Height);
        Kit.Surface(tile, isLast ? Palette.RewardSoft.WithAlpha(0.45f) : Palette.PrimarySoft.WithAlpha(0.45f), Radius);

        // What is due lies behind the lightbulbs, what is done over them.
        var active = Active(tile);
        // The last day shows three lightbulbs. The two small ones come first, so the larger one in
        // the middle overlaps them.
        if (isLast)
        {
            Lightbulb(tile, 72, -104);
            Lightbulb(tile, 72, 104);
        }

        Lightbulb(tile, isLast ? 104 : 88, 0);
        var completed = Completed(tile);
        // Created after both faces, so the day and the amount stay readable in each state; only
        // their colours change.
        var day = Kit.Text(tile, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        day.Transform.Top(44, 14, 8, 8);
        var amount = Amounts(tile);
        return tile.Add<DailyBonusDayView>(view =>
        {
            (view._activeState, view._completedState, view._day, view._rewardAmount) = (active, completed, day, amount);
            (view._defaultRewardAmountColor, view._activeRewardAmountColor) = (Palette.Ink, Palette.OnColor);
        });
    }

    private static void Lightbulb(SceneObject tile, float size, float x) =>
        Kit.Icon(tile, "Images/LightbulbGold", size, Color.White).Transform.Center(size, size, x, 4);

    private static SceneObject Active(SceneObject tile)
    {
        var face = Kit.Surface(tile, Color.White, Radius, "Active");
        (face.Gradient, face.Shadow) = (Palette.PrimaryGradient, new(Palette.Shadow, 8, 24));
        // The rays are 460 in size and the tile is 236 high, so they are clipped to the tile's
        // rounded shape.
        var light = new SceneObject("Rays", face.Object);
        light.Add<Clip>(static clip => clip.CornerRadius = Radius);
        Kit.Light(light, 460, 0).Get<Image>()!.Color = Palette.OnColor.WithAlpha(0.35f);
        face.Object.SetActive(false);
        return face.Object;
    }

    private static SceneObject Completed(SceneObject tile)
    {
        var face = Kit.Surface(tile, Palette.DoneSoft, Radius, "Completed");
        var disc = Kit.Surface(face.Object, Palette.Done, name: "Disc");
        // Has the same offset as the lightbulbs, so the check mark sits on the middle one.
        disc.Transform.Center(76, 76, 0, 4);
        Kit.Icon(disc.Object, Icons.Check, 44, Palette.OnColor);
        face.Object.SetActive(false);
        return face.Object;
    }

    private static OutlineTextView Amounts(SceneObject tile)
    {
        var amount = new SceneObject("Amount", tile);
        amount.Transform.Bottom(64, 10, 8, 8);
        // Made before the text in order to lie beneath it, and clear until SetActive gives it a
        // colour.
        var shadow = Kit.Text(amount, string.Empty, Kit.FontSize.Button, FontFace.Bold, Color.Clear);
        // Equal and opposite insets shift the shadow by 4 without changing its height.
        shadow.Transform.Fill(top: 4, bottom: -4);
        var text = Kit.Text(amount, string.Empty, Kit.FontSize.Button, FontFace.Bold);
        return amount.Add<OutlineTextView>(view =>
            (view.Text, view.TextShadow, view.TextColor, view.ShadowColor) = (text, shadow, Palette.Ink, Color.Clear));
    }
}
