/*
 * Builds the dialog that shows illustrated pages in an album with dots below it. Register gives
 * the scene registry the callback that runs Build, which creates the frame, the album and the
 * buttons. The pages are not made there: s_page holds BuildPage as a template, which the album's
 * adapter receives in the other half of the class. Album and pages share the size constants, so a
 * change to one of these affects both.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class IllustrationsDialogScene
{
    private const float PageWidth = Kit.DialogWidth - 120;
    private const float PictureHeight = 440;
    private const float DescriptionHeight = 200;

    private static readonly Template<IllustrationAlbumPage> s_page = new(BuildPage);

    private TextLabel _title = null!;
    private AlbumView _album = null!;
    private PageIndicatorsView _pageIndicators = null!;
    private AbstractButton _btnNext = null!;
    private AbstractButton _btnComplete = null!;
    private AbstractButton _btnCancel = null!;

    public static void Register() => SceneRegistry.Register<IllustrationsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        _title = Kit.DialogTitle(card, string.Empty);
        _title.Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);
        _album = Kit.Album(card);
        _album.Transform.Center(PageWidth, PictureHeight + DescriptionHeight);
        // The layout element repeats the album's own size, 440 + 200 = 640 high, so that the card
        // reserves just what picture and description need.
        _album.Object.Add<LayoutElement>(static element => element.PreferredSize = new(PageWidth, PictureHeight + DescriptionHeight));
        _pageIndicators = Kit.PageDots(card);
        // Both buttons start without text. SetIllustrations labels them, and ShowPage shows one of
        // the two, depending on whether the page is the last.
        _btnNext = Kit.PrimaryButton(card, string.Empty);
        _btnComplete = Kit.PrimaryButton(card, string.Empty);
        _btnCancel = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static IllustrationAlbumPage BuildPage(SceneObject parent)
    {
        const float pictureWidth = PageWidth - 120;
        var page = new SceneObject("Page", parent);
        var picture = Kit.Picture(page, pictureWidth, PictureHeight);
        picture.Transform.Place(new Vector2(0.5f, 1), pictureWidth, PictureHeight);
        var description = Kit.Paragraph(page, string.Empty);
        // The text gets 180 of the 200 below the picture, which leaves a gap of 20 between them.
        description.Transform.Bottom(DescriptionHeight - 20, 0, 10, 10);
        var badge = Kit.Surface(page, Palette.RewardSoft, name: "TimerBadge").Object;
        // The offset is 8 - 440 + 64 = -368 from the top. A badge 64 high that begins there ends
        // at -432, 8 above the picture's lower edge.
        badge.Transform.Place(new Vector2(0.5f, 1), 320, 64, 0, 8 - PictureHeight + 64);
        var time = Kit.Text(badge, string.Empty, Kit.FontSize.Caption, FontFace.Medium);
        time.Transform.Fill(24, 0, 24);
        // Hands the finished parts to the page component, through which they can be filled later
        // without searching the object tree.
        return page.Add<IllustrationAlbumPage>(view =>
        {
            (view.Illustration, view.Description, view.PictureWidth) = (picture, description, pictureWidth);
            (view.TimerBadge, view.TimerText) = (badge, time);
        });
    }
}
