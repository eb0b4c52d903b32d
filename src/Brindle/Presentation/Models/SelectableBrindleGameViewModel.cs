/*
 * Pairs a game with whether it is the selected one.
 */
namespace Kestrova.Common.Presentation.Models;

public sealed record SelectableBrindleGameViewModel(BrindleGameViewModel BrindleGame, bool IsSelected);
