/*
 * Writes an achievement's amount and picture onto its view, through an instance that is created on
 * first use and holds no data of its own.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IAchievementItemViewBinder
{
    void Bind(AchievementItemView view, AchievementViewModel data);
}

/// <summary>Shows an achievement. What was earned once needs no number.</summary>
public sealed class AchievementItemViewBinder : IAchievementItemViewBinder
{
    public static IAchievementItemViewBinder Default => field ??= new AchievementItemViewBinder();

    public void Bind(AchievementItemView view, AchievementViewModel data)
    {
        view.SetAmountText(data.Amount.ToReadableNumber());
        // An amount of 1 passes false and 2 passes true; the text above is set in both cases.
        view.SetAmountPlaceholderVisible(data.Amount > 1);
        view.SetAchievementImage(data.ImagePath);
    }
}
