namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The pages that introduce a new hint.</summary>
public sealed class HintUnlockedDialogViewModel(
    HintUnlockedPageViewModel? unlockedPageViewModel, HintTutorialPageViewModel? tutorialPageViewModel)
{
    public HintUnlockedPageViewModel? UnlockedPageViewModel { get; set; } = unlockedPageViewModel;

    public HintTutorialPageViewModel? TutorialPageViewModel { get; set; } = tutorialPageViewModel;

    /// <summary>How many pages there are.</summary>
    public int Count { get; set; } = (unlockedPageViewModel is null ? 0 : 1) + (tutorialPageViewModel is null ? 0 : 1);
}
