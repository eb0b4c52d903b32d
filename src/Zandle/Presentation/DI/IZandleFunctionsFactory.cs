using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Functions;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the game's single operations, a new one on each call.</summary>
public interface IZandleFunctionsFactory : ICommonFunctionsFactory
{
    IGetDailyChallengeTargetScoreFunction CreateGetDailyChallengeTargetScoreFunction();

    IJourneyGameTargetFunction CreateJourneyGamePropertiesFunction();
}
