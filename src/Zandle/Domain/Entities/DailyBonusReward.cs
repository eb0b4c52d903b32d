using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>Hints to give away.</summary>
public sealed record DailyBonusReward(GameHintId Hint, int Amount);
