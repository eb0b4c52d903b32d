using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The card of a player at the table.</summary>
public interface IPlayerCardDialogContract
{
    interface IPlayerCardDialogView : IView
    {
        void SetPlayerProfile(BrindlePlayerViewModel brindlePlayer);

        /// <summary>Names and values, in the order in which they are shown.</summary>
        void SetGameStatistics(List<KeyValuePair<string, string>> gameStatistics);

        void SetMuted(bool muted);

        void SetMuteBtnVisible(bool visible);

        void Close();
    }

    interface IPlayerCardDialogPresenter : IPresenter<IPlayerCardDialogView>
    {
        void TrackProfileCardOpen();

        /// <param name="me">Whether it is about this device's player, or the other one at the table.</param>
        void Initialize(bool me);

        void OnBtnCloseClick();

        void OnBtnMuteClick();
    }
}
