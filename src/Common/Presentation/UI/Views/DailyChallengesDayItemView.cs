namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A day in the calendar, which can be tapped.</summary>
public abstract class DailyChallengesDayItemView : AbstractButton
{
    /// <param name="progress">0 to 1.</param>
    public abstract void SetProgress(float progress);

    public abstract void SetCompleted(bool completed);

    public abstract void Bind(int day, float progress, bool available, bool selected, bool completed);
}
