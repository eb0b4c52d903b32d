using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.AI;

/// <summary>A tile that could be placed.</summary>
/// <param name="TargetDice">The tile on the board that it would join.</param>
/// <param name="Score">What the open ends would then add up to.</param>
internal sealed record AgentMove(Dice ActionDice, Dice TargetDice, int Score);
