using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>A month as the cloud has it; dirty when the server has not confirmed it.</summary>
public readonly record struct RemoteDcMonthSummary(DcMonthResult DcMonthResult, bool IsRewardTaken, bool IsDirty)
{
    public bool Equals(RemoteDcMonthSummary other) => DcMonthResult == other.DcMonthResult;

    public override int GetHashCode() => DcMonthResult.GetHashCode();
}
