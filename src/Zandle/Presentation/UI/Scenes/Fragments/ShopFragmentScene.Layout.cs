/*
 * Builds the hints page: a header and one card with a picture, two texts and a button that offers
 * lightbulbs for an ad. BuildStage makes the picture first and returns the label of the amount,
 * which Build hands to the ShopFreeItemView together with the button. The gift and its animation
 * are kept in fields for the moment when lightbulbs are received.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

public sealed partial class ShopFragmentScene
{
    private const float CardHeight = 1120;
    private const float StageHeight = 560;
    private const float LightbulbSize = 300;

    private ShopFreeItemView _freeLightbulbs = null!;
    private SceneObject _gift = null!;
    private AbstractAnimation _received = null!;

    public static void Register() => SceneRegistry.Register<ShopFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var column = Kit.Column(Object);
        Kit.Header(column, StringId.HintsTitle);
        var place = new SceneObject("FreeLightbulbs", column);
        place.Transform.Fill(0, Kit.HeaderHeight, 0, Kit.TabBarHeight);
        var card = Kit.Card(place, Kit.DialogRadius);
        card.Transform.Center(Kit.DialogWidth, CardHeight);
        Object.Add<Arrival>().Rise(card, 0);

        var amount = BuildStage(card);
        // Both texts are placed by the stage's height, at 616 and 706 from the card's top, so they
        // follow it when it changes.
        Text(Kit.Text(card, StringId.FreeHintsTitle, Kit.FontSize.Title, FontFace.Bold), 80, StageHeight + 56);
        Text(Kit.Paragraph(card, StringId.WatchFullAdsMessage), 130, StageHeight + 146);
        var button = Kit.PrimaryButton(card, StringId.WatchButton, Icons.Video);
        button.Transform.Place(new(0.5f, 0), 800, 150, 0, 60);
        _freeLightbulbs = Kit.Tappable<ShopFreeItemView>(card, card, view => (view.Balance, view.BuyButton) = (amount, button));
    }

    /// <summary>A golden lightbulb in its own light, with the number of them on its rim.</summary>
    private TextLabel BuildStage(SceneObject card)
    {
        var stage = Kit.Surface(card, Palette.RewardSoft.WithAlpha(0.5f), Kit.DialogRadius - 16, "Stage").Object;
        // Sixteen less in height and sixteen down, the stage ends at 560, just StageHeight; the
        // same 16 comes off the radius to keep its corners in line with the card's.
        stage.Transform.Top(StageHeight - 16, 16, 16, 16);
        // The light is 1300 across, larger than the stage, and would spill over the card without
        // this.
        stage.Add<Clip>(static clip => clip.CornerRadius = Kit.DialogRadius - 16);
        Kit.Light(stage, 1300, 0).Get<Image>()!.Color = Palette.Reward.WithAlpha(0.16f);
        _gift = new SceneObject("Gift", stage);
        _gift.Transform.Center(LightbulbSize, LightbulbSize);
        Kit.Drawing(_gift, "Images/LightbulbGold", LightbulbSize);
        // The badge is a child of the gift, so the scaling takes the amount along with the
        // lightbulb.
        _received = Motions.Scale(stage, _gift.Transform, 0, 1, Curve.Overshoot(0.5f, 0.2f));

        var badge = Kit.Surface(_gift, Color.White, name: "Amount");
        (badge.Gradient, badge.BorderWidth, badge.BorderColor) = (Palette.RewardGradient, 6, Palette.Card);
        badge.Transform.Place(new(1, 0), 150, 96, 50, 6);
        return Kit.Text(badge.Object, string.Empty, Kit.FontSize.Title, FontFace.Bold, Palette.OnColor);
    }

    private static void Text(TextLabel label, float height, float top) => label.Transform.Top(height, top, 60, 60);
}
