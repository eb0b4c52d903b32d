/*
 * Fills two fixed pages from a view model and moves between them. Initialize stores the model and
 * scrolls to the first page; the pager then reports page changes to OnActivePageChanged, which
 * sets title, buttons and dots from the stored model. The next button goes through the presenter
 * to ShowNext, which scrolls on or, with a single page, closes.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Introduces a hint: what it does and, on a second page, how to use it.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class HintUnlockedDialogScene
    : ZandleScene<IHintUnlockedDialogContract.IHintUnlockedDialogPresenter, HintUnlockedDialogPresenter>,
    IHintUnlockedDialogContract.IHintUnlockedDialogView
{
    public const string Endpoint = "HintUnlockedDialog";

    private const int UnlockedPageIndex = 0;
    private const int TutorialPageIndex = 1;

    /// <summary>
    /// Starts with an empty model, so a page change that comes before Initialize finds no title
    /// instead of a null reference.
    /// </summary>
    private HintUnlockedDialogViewModel _viewModel = new(null, null);

    public void Initialize(HintUnlockedDialogViewModel viewModel)
    {
        // Stored before the scrolling below, because the page listener reads it.
        _viewModel = viewModel;
        _unlockedPageView.SetImage(viewModel.UnlockedPageViewModel?.ImagePath);
        _unlockedPageView.SetDescription(viewModel.UnlockedPageViewModel?.Description);
        _tutorialPageView.SetImage(viewModel.TutorialPageViewModel?.ImagePath);
        _tutorialPageView.SetDescription(viewModel.TutorialPageViewModel?.Description);
        _pageIndicatorsView.SetIndicators(viewModel.Count);
        _pageIndicatorsView.Object.SetActive(viewModel.Count > 1);
        _viewPager.ScrollTo(UnlockedPageIndex);
    }

    public void ShowNext()
    {
        // With fewer than two pages there is nothing to scroll to, so the next button acts as a
        // close button. With two, page 0 leads to 1, and the clamp holds page 1 where it is.
        if (_viewModel.Count < 2)
            Close();
        else
            _viewPager.SmoothScrollTo(Math.Clamp(_viewPager.ActivePageIndex + 1, UnlockedPageIndex, TutorialPageIndex));
    }

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnNext.OnClickListener = _ => Presenter.OnBtnNextClick();
        _btnComplete.OnClickListener = _ => Presenter.OnBtnCompleteClick();
        _viewPager.OnActivePageChangedListener = OnActivePageChanged;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without arguments the presenter is not initialised and the pages stay empty.
        if (OpenSceneArgs.Read(Args) is { } data)
            Presenter.Initialize(data);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void OnActivePageChanged(ViewPager.PageChangedEventArgs change)
    {
        var page = change.ActivePageIndex;
        _btnNext.Object.SetActive(page == UnlockedPageIndex);
        _btnComplete.Object.SetActive(page == TutorialPageIndex);
        _pageIndicatorsView.ShowActivePageIndicator(page);
        _title.Text = (page == UnlockedPageIndex ? _viewModel.UnlockedPageViewModel?.Title : _viewModel.TutorialPageViewModel?.Title) ?? string.Empty;
        // Swiping is allowed just when there is a second page, as the pager holds both pages even
        // if one has no data.
        _viewPager.Horizontal = _viewModel.Count > 1;
    }

    /// <summary>The pages to show.</summary>
    public sealed class OpenSceneArgs(HintUnlockedDialogViewModel data) : SceneArgs<HintUnlockedDialogViewModel>(data)
    {
        public HintUnlockedDialogViewModel? HintUnlockedDialogs => Data;
    }
}
