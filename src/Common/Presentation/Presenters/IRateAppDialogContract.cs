using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The question whether the player would rate the game.</summary>
public interface IRateAppDialogContract
{
    interface IRateAppDialogView : IView
    {
        void Close(RateAppDialogResultVariant result);
    }

    interface IRateAppDialogPresenter : IPresenter<IRateAppDialogView>
    {
        void OnBtnRateClick();

        void OnBtnLaterClick();
    }
}
