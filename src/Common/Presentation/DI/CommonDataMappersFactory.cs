/*
 * Builds the mappers that turn Nimbal records into shared entities. The monthly summary mapper
 * depends on the catalog item mapper, which is made along with it.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonDataMappersFactory : ICommonDataMappersFactory
{
    public INimbalCatalogItemMapper CreateNimbalCatalogItemMapper() => new NimbalCatalogItemMapper();

    /// <summary>
    /// The inner mapper comes from this class's own method, which is not virtual, so a derived
    /// class cannot swap it by overriding.
    /// </summary>
    public IDailyChallengesMonthlySummaryMapper<DcMonthSummary, DailyChallengesMonthlySummary> CreateNimbalDailyChallengesMonthlySummaryMapper() =>
        new NimbalDailyChallengesMonthlySummaryMapper(CreateNimbalCatalogItemMapper());

    public IDailyChallengeResultMapper<DcDayResult> CreateNimbalDailyChallengeResultMapper() => new NimbalDailyChallengeResultMapper();
}
