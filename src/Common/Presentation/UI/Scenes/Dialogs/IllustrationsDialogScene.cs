/*
 * Shows a series of illustrated pages and reports how the player left them. OnCreateScene attaches
 * the view and passes the pages from the scene arguments to the presenter, which fills the view
 * through SetIllustrations. Buttons report to the presenter, which can turn the page with
 * ShowNextIllustration or end with Close. Title, dots and buttons follow the album's page change
 * event through ShowPage, so swipes and button presses keep them in step alike.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Explains something on a few pages with pictures, which are turned by swipe or button.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class IllustrationsDialogScene
    : AppSceneController<IllustrationsDialogPresenter, IllustrationsDialogPresenter>, IllustrationsDialogContract.IllustrationsDialogView
{
    public const string Endpoint = "IllustrationsDialog";

    private IllustrationAlbumAdapter _adapter = null!;

    /// <summary>None while the dialog is open.</summary>
    public IllustrationsDialogResult? Result => GetSceneResult<IllustrationsDialogResult?>(null);

    public void SetIllustrations(IllustrationsDialogViewModel illustrations)
    {
        var count = illustrations.Illustrations.Count;
        _pageIndicators.SetIndicators(count);
        // A single page needs no dots.
        _pageIndicators.Object.SetActive(count > 1);
        _btnNext.SetText(illustrations.ContinueAction);
        _btnComplete.SetText(illustrations.CompleteAction);
        // Comes last, so that a page change raised by the new data finds the dots and button texts
        // ready.
        _adapter.SetData(illustrations.Illustrations);
    }

    /// <summary>
    /// On the last of three pages 2 + 1 is clamped to 2, so the album stays there. The inner Max
    /// keeps the upper bound at 0 for an empty list, since Clamp throws when the upper bound is
    /// below the lower.
    /// </summary>
    public void ShowNextIllustration() => _album.SmoothScrollTo(Math.Clamp(_album.ActivePageIndex + 1, 0, Math.Max(_adapter.GetItemsCount() - 1, 0)));

    public void Close(IllustrationsDialogResult result)
    {
        SetSceneResult(result);
        CloseScene();
    }

    protected override void BindView()
    {
        _adapter = new IllustrationAlbumAdapter(s_page);
        _btnCancel.OnClickListener = _ => Presenter.OnBtnCancelClick();
        _btnNext.OnClickListener = _ => Presenter.OnBtnNextClick();
        _btnComplete.OnClickListener = _ => Presenter.OnBtnCompleteClick();
        // Set before the adapter is attached, so that a page change raised by attaching is not
        // missed. ShowPage reads _adapter, which therefore has to exist by then.
        _album.OnActivePageChangedListener = change => ShowPage(change.ActivePageIndex);
        _album.SetAdapter(_adapter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        if (OpenSceneArgs.Read(Args) is { } illustrations)
            Presenter.Initialize(illustrations);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void ShowPage(int page)
    {
        // With no pages this is -1, so a page index of -1 counts as the last one and shows the
        // complete button.
        var last = _adapter.GetItemsCount() - 1;
        _btnNext.Object.SetActive(page != last);
        _btnComplete.Object.SetActive(page == last);
        _pageIndicators.ShowActivePageIndicator(page);
        // An index of -1 has no entry in the data, so the title is left as it is.
        if (page >= 0)
            _title.Text = _adapter.GetData()[page].Title;
    }

    /// <summary>The pages to show.</summary>
    public sealed class OpenSceneArgs(IllustrationsDialogViewModel? illustrations) : SceneArgs<IllustrationsDialogViewModel>(illustrations)
    {
        public IllustrationsDialogViewModel? Illustrations => Data;
    }
}
