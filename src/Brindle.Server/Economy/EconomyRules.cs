using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Economy;

/// <param name="Start">What a new player's wallet holds.</param>
/// <param name="MostImportedChips">As much an older installation may bring along.</param>
/// <param name="GamePrice">Chips that a game costs.</param>
/// <param name="WinPrize">Chips for a won game that was paid for.</param>
/// <param name="HighestScore">More than any game can end with, its multiplier included.</param>
public sealed record EconomyRules(IReadOnlyList<MoneyData> Start, int MostImportedChips, int GamePrice, int WinPrize, int HighestScore);
