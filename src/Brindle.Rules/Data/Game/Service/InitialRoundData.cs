using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>A deal: what each seat holds, in turn order, and what is left.</summary>
public sealed record InitialRoundData(List<Dice> Boneyard, List<PlayerHand> PlayersDices);
