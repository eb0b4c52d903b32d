/*
 * Builds a card with a pager of two pages, dots and two buttons that share the lower place. Both
 * pages come from the generic Page method and differ just in their view type. Title, pictures and
 * texts start empty and are filled by the other half of the class once the data is known.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class HintUnlockedDialogScene
{
    private const float PageWidth = Kit.DialogWidth - 120;
    private const float PictureHeight = 360;
    private const float DescriptionHeight = 200;

    private TextLabel _title = null!;
    private HintUnlockedPageView _unlockedPageView = null!;
    private HintTutorialPageView _tutorialPageView = null!;
    private AbstractButton _btnNext = null!;
    private AbstractButton _btnComplete = null!;
    private ViewPager _viewPager = null!;
    private PageIndicatorsView _pageIndicatorsView = null!;

    public static void Register() => SceneRegistry.Register<HintUnlockedDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        _title = Kit.DialogTitle(card, string.Empty);
        _viewPager = Kit.Pager(card);
        // The pager is 360 + 200 = 560 high, exactly the picture above the description, so the two
        // neither overlap nor leave a gap.
        _viewPager.Object.Add<LayoutElement>(static element => element.PreferredSize = new(PageWidth, PictureHeight + DescriptionHeight));
        // The order of these two calls sets the page order, and has to match UnlockedPageIndex and
        // TutorialPageIndex.
        _unlockedPageView = Page<HintUnlockedPageView>(_viewPager.Content.Object);
        _tutorialPageView = Page<HintTutorialPageView>(_viewPager.Content.Object);
        _pageIndicatorsView = Kit.PageDots(card);
        _btnNext = Kit.PrimaryButton(card, StringId.ContinueButton);
        _btnComplete = Kit.PrimaryButton(card, StringId.GreatButton);
        // Hidden from the start, so that two buttons do not show before the first page change.
        _btnComplete.Object.SetActive(false);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static T Page<T>(SceneObject parent) where T : HintPageView, new()
    {
        var page = new SceneObject(typeof(T).Name, parent);
        var picture = Kit.Picture(page, PageWidth, PictureHeight);
        picture.Transform.Top(PictureHeight);
        var description = Kit.Paragraph(page, string.Empty);
        description.Transform.Bottom(DescriptionHeight, 0, 10, 10);
        // Lets markup inside the description take effect instead of being shown as plain text.
        description.RichText = true;
        return page.Add<T>(view => (view.Image, view.Description) = (picture, description));
    }
}
