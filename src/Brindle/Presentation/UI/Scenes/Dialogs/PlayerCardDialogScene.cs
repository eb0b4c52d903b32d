/*
 * Shows one player's profile, statistics and mute state as the presenter supplies them.
 * OnCreateScene attaches the view, then initialises the presenter with the flag from the scene's
 * arguments that tells whether the card is the player's own. Taps and the back button go to the
 * presenter, which closes the dialog through Close, and OnExitScene detaches the view.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Who sits at the table and how well he plays. On the other player's card his messages can be muted.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class PlayerCardDialogScene
    : BrindleScene<IPlayerCardDialogContract.IPlayerCardDialogPresenter, PlayerCardDialogPresenter>, IPlayerCardDialogContract.IPlayerCardDialogView
{
    public const string Endpoint = "PlayerCardDialog";

    public void SetPlayerProfile(BrindlePlayerViewModel brindlePlayer)
    {
        PlayerPreviewCardViewBinder.Default.Bind(_playerPreviewCardView, brindlePlayer);
        // The spinner shows just as long as the model is the "none" player. The date is then left
        // as it was, and it is written once a real player arrives.
        _indicatorLoading.SetVisible(brindlePlayer.IsNone);
        if (!brindlePlayer.IsNone)
            _registrationDate.Text = brindlePlayer.RegistrationDate;
    }

    /// <summary>A player without statistics gets the middle of the card.</summary>
    public void SetGameStatistics(List<KeyValuePair<string, string>> gameStatistics)
    {
        _statistics.SetActive(gameStatistics.Count > 0);
        // Goes over the rows and not the data, so rows without data are cleared of old text. With
        // 4 pairs, rows 4 and 5 become blank; with 8 pairs, the last two are not shown.
        for (var i = 0; i < _statisticsItems.Length; i++)
        {
            var (key, value) = i < gameStatistics.Count ? gameStatistics[i] : new("", "");
            _statisticsItems[i].SetKeyAndValue(key, value);
        }
    }

    public void SetMuted(bool muted) => _btnMute.SetSelected(muted);

    /// <summary>
    /// Switches the whole row, so a hidden switch is taken away together with its label.
    /// </summary>
    public void SetMuteBtnVisible(bool visible) => _btnMute.Object.SetActive(visible);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _btnMute.OnClickListener = _ => Presenter.OnBtnMuteClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // The view must be attached by now, because the presenter fills the card through it.
        Presenter.Initialize(OpenSceneArgs.ReadIsMe(Args));
        Presenter.TrackProfileCardOpen();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Whose card to open: that of this device's player unless it says otherwise.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        private const string Key = "";

        public OpenSceneArgs(bool me) => Set(Key, me);

        public static bool ReadIsMe(Bundle args) => args.Get(Key, true);
    }
}
