/*
 * Shows the achievement that was passed in the scene's arguments. OnCreateScene attaches the view
 * and gives the achievement to the presenter, which can fill the card through SetAchievement and
 * end the scene through Close.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>One achievement, large, and what it was earned for.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AchievementDialogScene
    : BrindleScene<IAchievementDialogContract.IAchievementDialogPresenter, AchievementDialogPresenter>, IAchievementDialogContract.IAchievementDialogView
{
    public const string Endpoint = "AchievementDialog";

    public void SetAchievement(AchievementViewModel achievement)
    {
        _title.Text = achievement.Name;
        _description.Text = achievement.Description;
        _award.SetImage(achievement.ImagePath);
    }

    public void Close() => CloseScene();

    protected override void BindView()
    {
        // The close button, a touch on the shade and the back button all take the same way through
        // the presenter, so leaving is decided in one place.
        _btnClose.OnClickListener = _ => Presenter.OnBtnBackClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnBackClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // With arguments of another type, or without an achievement in them, Initialize is skipped
        // and the card keeps its empty texts.
        if ((Args as OpenSceneArgs)?.Data is { } achievement)
            Presenter.Initialize(achievement);
        Presenter.TrackAchievementDialogOpen();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnBackClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>The achievement to show.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        public const string DataKey = "data";

        /// <summary>
        /// Stored and read under the same key; Data yields null when nothing is there.
        /// </summary>
        public OpenSceneArgs(AchievementViewModel achievement) => Set(DataKey, achievement);

        public AchievementViewModel? Data => Get<AchievementViewModel?>(DataKey, null);
    }
}
