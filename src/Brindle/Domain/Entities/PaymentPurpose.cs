namespace Kestrova.Common.Domain.Entities;

/// <summary>What the player pays for.</summary>
public enum PaymentPurpose
{
    Game = 0,
    ScoreSpin = 1,
}
