using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonInteractorsFactory(ICommonRepositoriesFactory repositoriesFactory) : ICommonInteractorsFactory
{
    public IConfigModel CreateConfigModel() => new ConfigModel(repositoriesFactory.CreateConfigRepository());

    public IAdsModel CreateAdsModel() => new AdsModel(repositoriesFactory.CreateAdsRepository(), repositoriesFactory.CreatePurchasesRepository());

    public ILocalizationModel CreateLocalizationModel() => new LocalizationModel(repositoriesFactory.CreateLocalizationRepository());

    public virtual ISettingsModel CreateSettingsModel() => new SettingsModel<ISettingsRepository>(repositoriesFactory.CreateSettingsRepository());
}
