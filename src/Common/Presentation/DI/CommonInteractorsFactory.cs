/*
 * Builds the shared models out of repositories and functions from the two factories it is given.
 * Nearly all of them are made on demand and forgotten, but the ad revenue tracking model is kept
 * in a field and handed out again. CreateSettingsModel is virtual, so a game can return a model
 * with more settings.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Analytics;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonInteractorsFactory(ICommonRepositoriesFactory repositoriesFactory, ICommonFunctionsFactory functionsFactory)
    : ICommonInteractorsFactory
{
    /// <summary>
    /// Null until GetAdRevenueTrackingModel is first called. Nothing in this class disposes the
    /// model or clears the field afterwards.
    /// </summary>
    private AdRevenueTrackingModel? _adRevenueTrackingModel;

    public IConfigModel CreateConfigModel() => new ConfigModel(repositoriesFactory.CreateConfigRepository());

    public IAdsModel CreateAdsModel() => new AdsModel(repositoriesFactory.CreateAdsRepository(), repositoriesFactory.CreatePurchasesRepository());

    /// <summary>
    /// The first call builds the model and later calls return that same object. This holds for one
    /// factory instance only: a second factory would make a second model, so the application has to
    /// keep a single factory.
    /// </summary>
    public IAdRevenueTrackingModel GetAdRevenueTrackingModel() => _adRevenueTrackingModel ??= new(
        repositoriesFactory.CreateFacebookRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateAppsflyerRepository(),
        repositoriesFactory.CreateAdsRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        new DayTracker(),
        ApplicationDetails.Version);

    public ILocalizationModel CreateLocalizationModel() => new LocalizationModel(repositoriesFactory.CreateLocalizationRepository());

    /// <summary>
    /// Uses the plain repository interface as the type argument; an override can use a wider one,
    /// as long as the result is still an ISettingsModel.
    /// </summary>
    public virtual ISettingsModel CreateSettingsModel() => new SettingsModel<ISettingsRepository>(repositoriesFactory.CreateSettingsRepository());

    public IDailyChallengesModel CreateDailyChallengesModel() => new DailyChallengesModel(
        repositoriesFactory.CreateDailyChallengesRepository(),
        repositoriesFactory.CreateDailyChallengesPlayerPrefsRepository(),
        functionsFactory.CreateLogDailyChallengesOpenFunction(),
        functionsFactory.CreateGetDailyChallengesInfoFunction());
}
