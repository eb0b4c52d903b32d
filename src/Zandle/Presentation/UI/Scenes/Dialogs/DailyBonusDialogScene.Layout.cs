/*
 * Builds the daily bonus card: the days of a week in rows, and below them the claim buttons. The
 * views of the days are kept in _dailyBonusDays in the order of the days, starting at index 0. The
 * button that claims alone starts hidden, while the double and the plain claim are left showing.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class DailyBonusDialogScene
{
    private const int DaysInRow = 4;
    private const float DayWidth = 185;
    private const float Gap = 20;

    private readonly List<DailyBonusDayView> _dailyBonusDays = [];
    private AbstractButton _buttonClaimReward = null!;
    private AbstractButton _buttonClaimDoubleReward = null!;

    /// <summary>Claims as well; it stands in the place of the double one when there is none.</summary>
    private AbstractButton _buttonClaimOnly = null!;

    public static void Register() => SceneRegistry.Register<DailyBonusDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.DailyBonusTitle);
        var week = new SceneObject("Week", card);
        week.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross) = (Gap, false));
        SceneObject row = null!;
        for (var day = 0; day < DailyBonusDayView.NumberDaysInWeek; day++)
        {
            // Day 0 opens the first row, so row is set before it is used. In a week of seven, days
            // 0 to 3 fill that row and days 4 to 6 the second.
            if (day % DaysInRow == 0)
                row = Row(week);
            var isLast = day == DailyBonusDayView.NumberDaysInWeek - 1;
            // The last day takes the room of two and the gap between them: 2 * 185 + 20 = 390. In
            // a week of seven the second row is then 185 + 20 + 185 + 20 + 390 = 800 wide, just
            // like the first with 4 * 185 + 3 * 20.
            _dailyBonusDays.Add(DailyBonusDayView.Build(row, isLast ? 2 * DayWidth + Gap : DayWidth, isLast));
        }

        _buttonClaimDoubleReward = Kit.PrimaryButton(card, StringId.ClaimX2Button, Icons.Video);
        _buttonClaimReward = Kit.TextButton(card, StringId.ClaimButton);
        _buttonClaimOnly = Kit.PrimaryButton(card, StringId.ClaimButton);
        _buttonClaimOnly.Object.SetActive(false);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static SceneObject Row(SceneObject week)
    {
        var row = new SceneObject("Row", week);
        row.Add<RowLayout>(static layout => layout.Spacing = Gap);
        return row;
    }
}
