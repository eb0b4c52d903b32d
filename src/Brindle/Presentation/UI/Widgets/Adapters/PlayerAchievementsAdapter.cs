/*
 * Draws achievements by handing each view and its model to the shared AchievementItemViewBinder,
 * then reports a click on a view through OnClickListener.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Shows what a player has earned.</summary>
public sealed class PlayerAchievementsAdapter(Template<AchievementItemView> viewRef, Transform content)
    : BaseListAdapter<AchievementItemView, AchievementViewModel>(viewRef, content)
{
    public Action<AchievementViewModel>? OnClickListener { get; set; }

    protected override void BindView(int position, AchievementItemView view, AchievementViewModel data)
    {
        AchievementItemViewBinder.Default.Bind(view, data);
        // The click handler receives only the button, so the model travels in ViewTag. OnClick
        // casts it back to AchievementViewModel, so the tag must keep that type.
        view.ViewTag = data;
        view.OnClickListener = OnClick;
    }

    private void OnClick(AbstractButton button) => OnClickListener?.Invoke((AchievementViewModel)button.ViewTag!);
}
