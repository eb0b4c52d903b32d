namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>What money is paid for, by the names that travel. A payment without one may be that of a game.</summary>
public static class SpendPurpose
{
    public const string ScoreSpin = "scoreSpin";
}
