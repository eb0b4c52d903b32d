/*
 * Passes an achievement and the back click on to the attached view. Without a view these calls do
 * nothing, so AttachView has to come before Initialize.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IAchievementDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Explains one achievement.</summary>
public sealed class AchievementDialogPresenter : IAchievementDialogPresenter
{
    private readonly IAchievementDialogOpenHandlerFunction _achievementDialogOpenHandlerFunction = AchievementDialogOpenHandlerFunction.Default;
    private IAchievementDialogView? _view;

    public void AttachView(IAchievementDialogView view) => _view = view;

    public void DetachView() => _view = null;

    /// <summary>
    /// Needs no view, unlike the calls that show or close something.
    /// </summary>
    public void TrackAchievementDialogOpen() => _achievementDialogOpenHandlerFunction.Execute();

    /// <summary>
    /// The data is not kept: a view attached later has to be given it again.
    /// </summary>
    public void Initialize(AchievementViewModel data) => _view?.SetAchievement(data);

    public void OnBtnBackClick() => _view?.Close();
}
