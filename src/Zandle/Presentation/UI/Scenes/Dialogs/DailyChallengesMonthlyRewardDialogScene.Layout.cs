/*
 * Builds the dialog as a card with a gift stage, over which an album of cup pages slides. The
 * pages come from one template, which the scene's adapter uses, and the stage, the stars and the
 * buttons stay in place while they pass. The album lies outside the card's column, so an empty
 * slot keeps room for the texts, and the page offsets have to agree with the heights of stage and
 * slot. Register ties Build to the scene type, and the fields it fills are used by the other half
 * of the class.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class DailyChallengesMonthlyRewardDialogScene
{
    private const float StageHeight = 560;
    private const float TextsHeight = 230;
    private const float CupSize = 380;
    private const float ShareSize = 96;

    /// <summary>
    /// Shared by the scenes of this type; the adapter made in BindView takes its pages from here.
    /// </summary>
    private static readonly Template<DailyChallengesMonthlyRewardAlbumPage> s_page = new(BuildPage);

    private AlbumView _album = null!;
    private PageIndicatorsView _pageIndicators = null!;
    private AbstractButton _btnContinue = null!;
    private AbstractButton _btnComplete = null!;
    private AbstractButton _btnShare = null!;
    private SceneObject _copied = null!;

    public static void Register() => SceneRegistry.Register<DailyChallengesMonthlyRewardDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        ConfettiView.Build(Object).SetActive(true);
        var card = Kit.DialogCard(Object);
        var stage = GiftStage.Build(card);
        Star(stage, 84, -255, 50, -18);
        Star(stage, 92, 262, -96, 14);

        // The pages pass over the stage and the room for their texts.
        ResultParts.Slot(card, "Texts", Kit.DialogWidth, TextsHeight);
        _album = Kit.Album(card);
        // The height is 560 + 230 = 790, the stage and the empty slot together.
        _album.Transform.Top(StageHeight + TextsHeight);
        _album.Object.Add<LayoutElement>(static element => element.Ignore = true);

        _pageIndicators = Kit.PageDots(card);
        _btnContinue = Kit.PrimaryButton(card, StringId.ContinueButton);
        _btnComplete = Kit.PrimaryButton(card, StringId.DoneButton);
        _btnShare = ShareButton(card);
        // Sits in the very spot of the share button, so the two have to take turns being visible.
        _copied = Corner(card, Icons.Check);
        _copied.SetActive(false);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static DailyChallengesMonthlyRewardAlbumPage BuildPage(SceneObject parent)
    {
        var page = new SceneObject("Cup", parent);
        var cup = Kit.Picture(page, CupSize, CupSize);
        // Centres the cup on the stage: (380 - 560) / 2 = -90, which leaves 90 above it and 90
        // below.
        cup.Transform.Place(new(0.5f, 1), CupSize, CupSize, 0, (CupSize - StageHeight) / 2);
        var title = Kit.Text(page, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        title.Transform.Top(80, StageHeight + 36, 60, 60);
        var description = Kit.Paragraph(page, string.Empty);
        // Ends at 560 + 120 + 110 = 790, the album's lower edge, so a taller description needs a
        // larger TextsHeight too.
        description.Transform.Top(110, StageHeight + 120, 60, 60);
        var pop = Motions.Scale(page, cup.Transform, 0, 1, Curve.Overshoot(0.5f));
        return page.Add<DailyChallengesMonthlyRewardAlbumPage>(view =>
            (view.Title, view.Description, view.Cup, view.CupEnterAnimation) = (title, description, cup, pop));
    }

    private static void Star(SceneObject stage, float size, float x, float y, float turn)
    {
        var star = Kit.Drawing(stage, "Images/StarGold", size).Transform;
        star.AnchoredPosition = new(x, y);
        star.LocalEulerAngles = new(0, 0, turn);
    }

    private static RoundButton ShareButton(SceneObject card)
    {
        var corner = Corner(card, Icons.Share);
        return Kit.Tappable<RoundButton>(corner, corner);
    }

    private static SceneObject Corner(SceneObject card, string icon)
    {
        var corner = new SceneObject("Corner", card);
        corner.Transform.Place(Vector2.One, ShareSize, ShareSize, -32, -32);
        // Keeps the corner out of the card's column, which would otherwise give it a row of its
        // own.
        corner.Add<LayoutElement>(static element => element.Ignore = true);
        Kit.Surface(corner, Palette.OnColor.WithAlpha(0.2f)).CatchesPointer = true;
        Kit.Icon(corner, icon, 50, Palette.OnColor);
        return corner;
    }
}
