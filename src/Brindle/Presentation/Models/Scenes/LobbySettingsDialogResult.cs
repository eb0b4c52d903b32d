namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>What was chosen; both halves count, or none.</summary>
public readonly record struct LobbySettingsDialogResult(BrindleGameViewModel? SelectedGame, LobbyWinScoreViewModel? SelectedWinScore)
{
    public bool IsNone => SelectedGame is null or { IsNone: true } || SelectedWinScore is null or { IsNone: true };
}
