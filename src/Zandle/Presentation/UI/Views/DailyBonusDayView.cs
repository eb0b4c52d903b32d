/*
 * Fills a day's tile and switches its look. SetData writes the texts, while SetActive and
 * SetCompleted show their faces and colour both texts through Paint. Because the two share those
 * colours, SetCompleted has to come after SetActive, or the colours of a completed day are painted
 * over.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>One day of the daily bonus: what it gives, and whether that is due or collected.</summary>
public sealed partial class DailyBonusDayView : View
{
    /// <summary>From that day on every day gives the same.</summary>
    public const int NumberDaysInWeek = 7;

    private SceneObject _completedState = null!;
    private SceneObject _activeState = null!;
    private TextLabel _day = null!;
    private OutlineTextView _rewardAmount = null!;
    private Color _defaultRewardAmountColor;
    private Color _activeRewardAmountColor;

    public int Amount { get; private set; }

    public void SetData(DailyBonusViewModel data)
    {
        // Day 3 reads "3", while day 7 and later ones get a plus, as in "7+".
        var day = string.Create(CultureInfo.InvariantCulture, $"{data.Day}{(data.Day >= NumberDaysInWeek ? "+" : string.Empty)}");
        _day.Text = StringId.DailyBonusDay.ToText().Replace("[N]", day, StringComparison.Ordinal);
        // Only the first reward counts. Without rewards the amount is 0 and the label stays empty
        // instead of showing "+0".
        Amount = data.Rewards.FirstOrDefault()?.Amount ?? 0;
        _rewardAmount.SetText(data.Rewards.Count == 0 ? string.Empty : string.Create(CultureInfo.InvariantCulture, $"+{Amount}"));
    }

    public void SetActive(bool active)
    {
        _activeState.SetActive(active);
        Paint(active ? _activeRewardAmountColor : _defaultRewardAmountColor, active ? Palette.OnColor : Palette.MutedInk);
        _rewardAmount.SetShadowColor(active ? Palette.PrimaryLip : Color.Clear);
    }

    public void SetCompleted(bool completed)
    {
        _completedState.SetActive(completed);
        // False hides the face but leaves the colours as SetActive set them.
        if (completed)
            Paint(Palette.DoneInk, Palette.DoneInk);
    }

    private void Paint(Color amount, Color day)
    {
        _rewardAmount.SetTextColor(amount);
        _day.Color = day;
    }
}
