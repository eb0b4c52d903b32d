using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>A day as the cloud has it; dirty when the server has not confirmed it.</summary>
public readonly record struct RemoteDcDayResult(DcDayResult DcDayResult, DcGameSave DcGameSave, bool IsDirty)
{
    public DocumentRevision Revision { get; init; }

    public bool Equals(RemoteDcDayResult other) => DcDayResult == other.DcDayResult;

    public override int GetHashCode() => DcDayResult.GetHashCode();
}
