/*
 * Pairs a win score with whether it is the selected one.
 */
namespace Kestrova.Common.Presentation.Models;

public sealed record SelectableLobbyWinScoreViewModel(LobbyWinScoreViewModel WinScore, bool IsSelected);
