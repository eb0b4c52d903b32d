/*
 * Fills the album with one page for each reward and keeps the buttons, dots and share corner in
 * step with the page on show. The opening arguments go to the presenter, which answers with
 * SetRewards; from then on page changes reported by the album run through ShowPage. Clicks go to
 * the presenter, which decides whether to scroll on, share or leave. The adapter is the source of
 * the page count, so it has to exist before a page change arrives.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;
using Kestrova.Zandle.Presentation.UI.Widgets.Holders;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Hands over the cups of the months in which the player has completed every day, one to a page.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class DailyChallengesMonthlyRewardDialogScene
    : ZandleScene<IDailyChallengesMonthlyRewardDialogContract.IDailyChallengesMonthlyRewardDialogPresenter, DailyChallengesMonthlyRewardDialogPresenter>,
    IDailyChallengesMonthlyRewardDialogContract.IDailyChallengesMonthlyRewardDialogView
{
    public const string Endpoint = "DailyChallengesMonthlyRewardDialog";

    private DailyChallengesMonthlyRewardAlbumAdapter _adapter = null!;

    /// <summary>
    /// Null when the album finds no active page or its holder is of another type; callers then do
    /// nothing.
    /// </summary>
    private DailyChallengesMonthlyRewardAlbumPageViewHolder? ActivePage =>
        _album.FindActivePageViewHolder() as DailyChallengesMonthlyRewardAlbumPageViewHolder;

    public void SetRewards(List<DailyChallengesMonthlySummaryViewModel> rewards)
    {
        _pageIndicators.SetIndicators(rewards.Count);
        // A single dot would say nothing, so the dots appear from two rewards on.
        _pageIndicators.Object.SetActive(rewards.Count > 1);
        _adapter.SetData(rewards);
    }

    /// <summary>
    /// Stays on the last page: with 3 rewards, page 2 asks for 3 and gets 2. The inner Max keeps
    /// the upper bound at 0 for an empty list, as Math.Clamp throws when it falls below the lower
    /// one.
    /// </summary>
    public void ShowNextReward() => _album.SmoothScrollTo(Math.Clamp(_album.ActivePageIndex + 1, 0, Math.Max(_adapter.GetItemsCount() - 1, 0)));

    /// <summary>A desktop has no share sheet: the words are ready to be pasted wherever the player likes.</summary>
    public void ShareReward()
    {
        if (ActivePage is not { Page: var page } || GameHost.Current is not { } host)
            return;

        host.Clipboard = page.Description.Text;
        // The check takes the place of the share button until ShowPage brings the button back.
        _copied.SetActive(true);
        _btnShare.Object.SetActive(false);
    }

    public void OpenAwards(AwardsPage page)
    {
        CloseScene();
        Navigator.OpenAwards(page);
    }

    protected override void BindView()
    {
        _adapter = new(s_page);
        _btnContinue.OnClickListener = _ => Presenter.OnBtnContinueClick();
        _btnComplete.OnClickListener = _ => Presenter.OnBtnCompleteClick();
        _btnShare.OnClickListener = _ => Presenter.OnBtnShareClick();
        // Set before the adapter, so that a page change raised by setting it is not missed.
        _album.OnActivePageChangedListener = change => ShowPage(change.ActivePageIndex);
        _album.SetAdapter(_adapter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Opened without arguments, the presenter gets an empty list rather than null.
        Presenter.OnViewReady(OpenSceneArgs.Read(Args) ?? []);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        GetAudio()?.PlayWinSfx();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void ShowPage(int page)
    {
        // With one reward the last index is 0, so the first page already has the button that
        // completes.
        var last = _adapter.GetItemsCount() - 1;
        _btnContinue.Object.SetActive(page != last);
        _btnComplete.Object.SetActive(page == last);
        _pageIndicators.ShowActivePageIndicator(page);
        _btnShare.Object.SetActive(true);
        _copied.SetActive(false);
        ActivePage?.Page.CupEnterAnimation.Play();
    }

    /// <summary>The months whose cups were won.</summary>
    public sealed class OpenSceneArgs(List<DailyChallengesMonthlySummaryViewModel>? rewards) : SceneArgs<List<DailyChallengesMonthlySummaryViewModel>>(rewards);
}
