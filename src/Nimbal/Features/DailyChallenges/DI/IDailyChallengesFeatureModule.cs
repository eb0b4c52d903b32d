using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Features.DailyChallenges.DI;

/// <summary>Hands out the one daily-challenges service.</summary>
public interface IDailyChallengesFeatureModule
{
    IProvider<IDailyChallengesService> GetDailyChallengesServiceProvider();
}
