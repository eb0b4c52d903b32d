/*
 * Shows a week of bonus tiles and passes clicks to a presenter, which calls back to fill the
 * tiles, mark today's one and choose the buttons. Day numbers count from 1 and the tiles from 0,
 * so the setters subtract one. The tile marked as today's is remembered until Close, where it is
 * the starting point of the flying hints.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>The week of daily bonuses, and today's to collect. There is no way around collecting it.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class DailyBonusDialogScene
    : ZandleScene<IDailyBonusDialogContract.IDailyBonusDialogPresenter, DailyBonusDialogPresenter>, IDailyBonusDialogContract.IDailyBonusDialogView
{
    public const string Endpoint = "DailyBonusDialog";

    private DailyBonusDayView? _activeDay;

    public void SetDailyBonuses(List<DailyBonusViewModel> dailyBonuses)
    {
        // A day without a tile is skipped: ElementAtOrDefault gives null for an index out of
        // range, such as -1 for day 0.
        foreach (var bonus in dailyBonuses)
            _dailyBonusDays.ElementAtOrDefault(bonus.Day - 1)?.SetData(bonus);
    }

    public void SetActiveDailyBonus(int day)
    {
        _activeDay = _dailyBonusDays.ElementAtOrDefault(day - 1);
        // With day 3, tiles 0 and 1 become completed, tile 2 active and the later ones neither.
        for (var i = 0; i < _dailyBonusDays.Count; i++)
        {
            _dailyBonusDays[i].SetActive(day == i + 1);
            _dailyBonusDays[i].SetCompleted(i < day - 1);
        }
    }

    public void SetVisibleClaimDoubleRewardButton(bool visible)
    {
        // Either the plain and the double button stand together, or the third one stands alone.
        // Both plain buttons end in the same presenter call.
        _buttonClaimDoubleReward.Object.SetActive(visible);
        _buttonClaimReward.Object.SetActive(visible);
        _buttonClaimOnly.Object.SetActive(!visible);
    }

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenAdDialog(AdDialogViewModel adDialog) => Navigator.OpenAdDialog(this, adDialog);

    /// <summary>What was collected leaves first.</summary>
    public void Close()
    {
        if (_activeDay is not { } day)
        {
            CloseScene();
            return;
        }

        // Cleared before the flight starts, so that a second call closes at once instead of flying
        // the same hints again.
        _activeDay = null;
        day.SetActive(false);
        day.SetCompleted(true);
        CollectedHintsView.Fly(Object, day.Transform.WorldRect.Center, day.Amount, CloseScene);
    }

    protected override void BindView()
    {
        _buttonClaimReward.OnClickListener = _ => Presenter.OnButtonClaimRewardClick();
        _buttonClaimOnly.OnClickListener = _ => Presenter.OnButtonClaimRewardClick();
        _buttonClaimDoubleReward.OnClickListener = _ => Presenter.OnButtonClaimDoubleRewardClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnAdDialogResult(AdDialogResult result) => Presenter.OnAdDialogResult(result);

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
