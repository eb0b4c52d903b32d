using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>Names a month's document after its year and month.</summary>
public sealed class RemoteDcMonthSummaryDocumentIdFromTimestampMapper : IMapper<long, string>
{
    public string Map(long input) => UsersDailyChallengesSummariesScheme.GetDocumentId(UnixTime.GetDateTime(input));
}
