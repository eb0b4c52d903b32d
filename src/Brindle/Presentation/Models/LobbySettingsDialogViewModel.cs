using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Models;

/// <summary>What is chosen when the dialog opens.</summary>
public sealed record LobbySettingsDialogViewModel(BrindleGameId SelectedGameModeId, int SelectedWinScore);
