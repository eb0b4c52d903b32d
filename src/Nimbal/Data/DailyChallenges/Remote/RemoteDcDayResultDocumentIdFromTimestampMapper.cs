/*
 * Turns a day's timestamp into a date and leaves the format to the scheme, so equal timestamps
 * lead to the same document.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>Names a day's document after its date.</summary>
public sealed class RemoteDcDayResultDocumentIdFromTimestampMapper : IMapper<long, string>
{
    public string Map(long input) => UsersDailyChallengesDaysResultsScheme.GetDocumentId(UnixTime.GetDateTime(input));
}
