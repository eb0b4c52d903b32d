/*
 * Shows how many hints the gift holds and in which season's look, as the presenter tells it, and
 * passes the claim click back. The amount is kept because Close needs it to decide whether hints
 * fly away before the scene closes.
 */
using System.Globalization;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>A gift of the season, in the season's look. There is no way around collecting it.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class HolidayEventDialogScene
    : ZandleScene<IHolidayEventDialogContract.IHolidayEventDialogPresenter, HolidayEventDialogPresenter>,
    IHolidayEventDialogContract.IHolidayEventDialogView
{
    public const string Endpoint = "HolidayEventDialog";

    /// <summary>
    /// Zero until an amount is set, and again after Close.
    /// </summary>
    private int _amount;

    public void SetLightbulbHintsAmount(int amount)
    {
        _amount = amount;
        _lightbulbsCounter.Text = string.Create(CultureInfo.InvariantCulture, $"+{amount}");
        _lightbulbs.SetActive(true);
    }

    public void ShowHolidayEventContent(HolidayEventIdViewModel eventId) => _holidayEventsContentView.ShowContent(eventId);

    /// <summary>What was collected leaves first.</summary>
    public void Close()
    {
        // With nothing to collect the scene closes directly; otherwise the flight gets CloseScene
        // as its callback.
        if (_amount > 0)
            CollectedHintsView.Fly(Object, _lightbulbs.Transform.WorldRect.Center, _amount, CloseScene);
        else
            CloseScene();
        // The flight already has its number, so resetting it here just keeps a second Close from
        // starting another flight.
        _amount = 0;
    }

    protected override void BindView() => _buttonClaim.OnClickListener = _ => Presenter.OnButtonClaimClick();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        // The season's content is hidden when the scene is destroyed, not on exit, so it keeps its
        // look until then.
        _holidayEventsContentView.HideActiveContent();
    }
}
