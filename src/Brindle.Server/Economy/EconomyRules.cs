using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Economy;

/// <param name="Start">What a new player's wallet holds.</param>
/// <param name="MostImportedChips">As much an older installation may bring along.</param>
/// <param name="GamePrice">Chips that a game costs.</param>
/// <param name="WinPrize">Chips for a won game that was paid for.</param>
/// <param name="HighestMultiplier">What a won game's points are multiplied with at most.</param>
/// <param name="WinScores">The points that end each game. Those of the clients must not be higher.</param>
/// <param name="ShortestRound">Nobody plays a round against a bot in fewer seconds.</param>
public sealed record EconomyRules(
    IReadOnlyList<MoneyData> Start,
    int MostImportedChips,
    int GamePrice,
    int WinPrize,
    int HighestMultiplier,
    IReadOnlyDictionary<string, int> WinScores,
    int ShortestRound);
