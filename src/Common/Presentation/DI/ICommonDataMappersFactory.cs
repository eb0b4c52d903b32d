using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes what turns the back end's records into the shared entities, a new one on each call.</summary>
public interface ICommonDataMappersFactory
{
    INimbalCatalogItemMapper CreateNimbalCatalogItemMapper();

    IDailyChallengesMonthlySummaryMapper<DcMonthSummary, DailyChallengesMonthlySummary> CreateNimbalDailyChallengesMonthlySummaryMapper();

    IDailyChallengeResultMapper<DcDayResult> CreateNimbalDailyChallengeResultMapper();
}
