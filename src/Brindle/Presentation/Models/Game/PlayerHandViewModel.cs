/*
 * Ties a hand's tiles to their owner; equality compares the list by reference, not by its tiles.
 */
namespace Kestrova.Common.Presentation.Models.Game;

public sealed record PlayerHandViewModel(string OwnerId, List<PlayerDiceViewModel> PlayerDices);
