using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the models that both games share, a new one on each call.</summary>
public interface ICommonInteractorsFactory
{
    IConfigModel CreateConfigModel();

    IAdsModel CreateAdsModel();

    /// <summary>The game's only one, so that nothing is reported twice.</summary>
    IAdRevenueTrackingModel GetAdRevenueTrackingModel();

    ILocalizationModel CreateLocalizationModel();

    ISettingsModel CreateSettingsModel();

    IDailyChallengesModel CreateDailyChallengesModel();
}
