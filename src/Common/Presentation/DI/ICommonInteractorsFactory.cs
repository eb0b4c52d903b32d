using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the models that both games share, a new one on each call.</summary>
public interface ICommonInteractorsFactory
{
    IConfigModel CreateConfigModel();

    IAdsModel CreateAdsModel();

    ILocalizationModel CreateLocalizationModel();

    ISettingsModel CreateSettingsModel();
}
