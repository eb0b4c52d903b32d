/*
 * Builds the shop page: header, a scrolling list that opens with a decorated stage, and the three
 * offer cards below it. Register hands SceneRegistry the callback that runs Build, which gathers
 * the cards with their loader and failure notice in one MiniGameCards object. The rest of the
 * class binds that object to the presenter and exposes it, so Build has to run first.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class ShopFragmentScene
{
    private const float StageHeight = 460;
    private const float PileSize = 380;

    private AbstractButton _btnBack = null!;
    private AbstractButton _btnInfo = null!;
    private MiniGameCards _cards = null!;

    public static void Register() => SceneRegistry.Register<ShopFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = MainMenuScene.PageArea(AddFadingContent());
        var header = Kit.Header(Kit.Column(page), StringId.MenuShop);
        _btnBack = Kit.HeaderButton(header, Icons.Back, 0);
        _btnInfo = Kit.HeaderButton(header, Icons.Info, 1);

        var content = new SceneObject("Shop", page);
        content.Transform.Fill(top: Kit.HeaderHeight);
        var offers = Kit.Scroll(content).Content!.Object;
        BuildStage(offers);
        // The initialisers run from top to bottom, so their order is also that of the offers in
        // the list. Loader and NotLoaded hang on the page instead of on Content, so they can be
        // seen while Content is hidden.
        _cards = new()
        {
            Content = content,
            FreeChips = MiniGameShopCardView.BuildFreeChips(offers),
            AdGame = MiniGameShopCardView.BuildAdGame(offers),
            Jackpot = MiniGameShopCardView.BuildJackpot(offers),
            Loader = Kit.Spinner(page).Object,
            NotLoaded = ShopParts.NotLoaded(page),
        };
    }

    /// <summary>A pile of chips under the lamp says what all this is for.</summary>
    private static void BuildStage(SceneObject offers)
    {
        var stage = Kit.Surface(offers, Color.White, Kit.CardRadius, "Stage");
        (stage.Gradient, stage.Shadow) = (Palette.PrimaryGradient, new(Palette.Shadow, 10, 36));
        stage.Object.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, StageHeight));
        var ground = new SceneObject("Ground", stage.Object);
        // The rays are 1000 high and the stage 460; the clip cuts them off along its rounded
        // corners.
        ground.Add<Clip>(static clip => clip.CornerRadius = Kit.CardRadius);
        // The offset is 500 - 190 - 48 = 262, which puts the rays' centre 238 in from the right
        // edge. The pile's centre lies there too, at 48 + 190, so the rays seem to come from it.
        Kit.Icon(ground, "Images/Rays", 1000, Palette.OnColor.WithAlpha(0.2f)).Transform.Place(new(1, 0.5f), 1000, 1000, 500 - PileSize / 2 - 48);
        Kit.Drawing(ground, "Sprites/ChipsMany", PileSize).Transform.Place(new(1, 0.5f), PileSize, PileSize, -48);

        var greeting = Kit.Text(ground, StringId.ShopGreetingText, Kit.FontSize.Title, FontFace.Bold, Palette.OnColor, HorizontalAlign.Left);
        greeting.Wrap = true;
        // The pile reaches 380 + 48 = 428 in from the right and the text stops at 452, which
        // leaves 24 between them.
        greeting.Transform.Fill(52, 40, PileSize + 72, 40);
    }
}
