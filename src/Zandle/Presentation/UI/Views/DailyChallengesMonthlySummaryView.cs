/*
 * Shows a month's cup and progress on a button. Whether the month looks won depends on
 * SetInteractable alone, not on the counts given to SetProgress, so a caller has to set both to
 * match.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A month's cup: in full colour once every day is done, until then faint and with the progress below it.</summary>
public sealed partial class DailyChallengesMonthlySummaryView : AbstractButton
{
    private ImageView _cup = null!;
    private TextLabel _month = null!;
    private TextLabel _progress = null!;
    private FillBar _progressBar = null!;
    private Panel _ground = null!;

    public Color CupInteractableColor { get; set; }

    public Color CupDisabledColor { get; set; }

    public void SetImage(string path) => _cup.SetImage(path);

    public void SetMonth(string month) => _month.Text = month;

    public void SetProgress(int completed, int total)
    {
        // 12 of 31 shows the bar and "12/31"; 31 of 31 hides both.
        var isRunning = completed != total;
        _progress.Object.SetActive(isRunning);
        _progressBar.Object.SetActive(isRunning);
        _progress.Text = $"{completed}/{total}";
        // A total of 0 is divided as 1, so an empty month gives 0 and not NaN.
        _progressBar.Value = (float)completed / Math.Max(total, 1);
    }

    public override void SetInteractable(bool isInteractable)
    {
        base.SetInteractable(isInteractable);
        _cup.Color = isInteractable ? CupInteractableColor : CupDisabledColor;
        ShowWon(isInteractable);
    }
}
