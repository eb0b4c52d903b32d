/*
 * Lays out the large start button and hands its parts to the other half of the class, which fills
 * and colours them. A face lies on a lip that shows below it, and carries the glow, the icon and a
 * column with name, description and price. Build creates the parts in the order in which they are
 * to be drawn, then stores them in the view when the tappable component is added.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class StartGameButton
{
    public const float Height = 340;

    /// <summary>
    /// The pressed offset is taken from it too: three quarters, so the face moves down by 9 and 3
    /// of the lip remain.
    /// </summary>
    private const float LipHeight = 12;
    private const float IconWidth = 440;
    private const float IconHeight = 300;
    private const float GlowWidth = 620;
    private const float GlowHeight = 752;
    private const float Inset = 48;

    private LocalizedText _gameNameText = null!;
    private LocalizedText _gameDescriptionText = null!;
    private TextLabel _gamePriceText = null!;
    private Graphic _priceBackground = null!;
    private Graphic _iconBackground = null!;
    private GameIconView _gameIcon = null!;
    private Panel _lip = null!;

    /// <summary>In a column it asks for the room that it needs.</summary>
    public static StartGameButton Build(SceneObject parent)
    {
        var item = new SceneObject("StartGameButton", parent);
        item.Transform.Center(Kit.ContentWidth, Height);
        item.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, Height));
        var lip = Kit.Surface(item, Color.White, Kit.CardRadius, "Lip");
        // The lip starts 12 below the top and the face ends 12 above the bottom. Both are 328
        // high, and only the lip's lowest 12 stick out.
        lip.Transform.Fill(top: LipHeight);
        lip.Shadow = new(Palette.Shadow, 10, 36);
        var face = Kit.Surface(item, Color.White, Kit.CardRadius, "Face");
        face.Transform.Fill(bottom: LipHeight);
        face.CatchesPointer = true;

        // The glow, 752 high, is far larger than the face, and without the clip it would spill
        // over the rounded corners.
        face.Object.Add<Clip>(static clip => clip.CornerRadius = Kit.CardRadius);
        var glow = new SceneObject("IconBackground", face.Object).Add<Image>(static image =>
            (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>("Environment/Sprites/LampGlow"), false));
        // Shifted right by (620 - 440) / 2 = 90, its middle comes to lie 220 from the face's edge,
        // half the icon's width. The downward shift is about 105.
        glow.Transform.Place(new(1, 0.5f), GlowWidth, GlowHeight, (GlowWidth - IconWidth) / 2, GlowHeight * -0.14f); // its light is not in its middle
        var iconPlace = new SceneObject("IconPlace", face.Object);
        iconPlace.Transform.Place(new(1, 0.5f), IconWidth, IconHeight, -Inset / 2);
        var icon = GameIconView.Build(iconPlace, Palette.OnColor);

        var texts = new SceneObject("Texts", face.Object);
        // The right margin, 440 + 48 = 488, keeps long texts off the icon.
        texts.Transform.Fill(Inset, 36, IconWidth + Inset, 36);
        texts.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross, column.Alignment) = (12, true, new(0, 0.5f)));
        var name = Kit.Text(texts, string.Empty, Kit.FontSize.Title, FontFace.Bold, align: HorizontalAlign.Left);
        var description = Kit.Text(texts, string.Empty, Kit.FontSize.Body, align: HorizontalAlign.Left);
        description.Wrap = true;
        // Holds the row's place in the column while the price inside it is only as wide as its
        // number. SetGamePriceVisible switches this row through the price's parent, so the price
        // must stay its direct child.
        var priceRow = new SceneObject("PriceRow", texts);
        priceRow.Add<LayoutElement>(static element => element.PreferredSize = new(-1, 60));
        var price = Kit.Surface(priceRow, Color.White, name: "Price");
        Kit.FitWidth(price.Object, 60, 100, 360, 20);
        price.Object.Get<RowLayout>()!.Spacing = 10;
        price.Transform.Place(new(0, 0.5f), 100, 60);
        Kit.Icon(price.Object, Icons.Chip, 44, Color.White);
        var priceText = Kit.Text(price.Object, string.Empty, Kit.FontSize.Body, FontFace.Bold);

        // Name and description are kept as LocalizedText, which must already sit on their labels.
        // The price is a mere number and is kept as a plain label.
        var view = Kit.Tappable<StartGameButton>(item, face.Object, view =>
        {
            (view._gameNameText, view._gameDescriptionText) = (name.Object.Get<LocalizedText>()!, description.Object.Get<LocalizedText>()!);
            (view._gamePriceText, view._priceBackground, view._iconBackground, view._gameIcon) = (priceText, price, glow, icon);
            view._lip = lip;
            view.BackgroundContent = [face.Object.Add<GradientEffect>()];
        });
        (view.SelfButton!.PressedScale, view.SelfButton.PressedOffset) = (1, new(0, -LipHeight * 0.75f));
        return view;
    }
}
