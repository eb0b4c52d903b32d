/*
 * Joins the cohort, the config version and the app version into one keyword string for the ads,
 * and sets the cohort alone as a user property in Firebase and AppMetrica.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Tells the ads and the analytics which test group the player is in.</summary>
public interface IPostUserPassportDataFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class PostUserPassportDataFunction(
    IAppmetricaRepository appmetricaRepository,
    IFirebaseRepository firebaseRepository,
    IConfigRepository configRepository,
    IAdsRepository adsRepository) : IPostUserPassportDataFunction
{
    public void Execute()
    {
        var cohort = configRepository.GetCohortName();
        // Cohort "b", config version 12 and app version 3.4 give "b,12,app_version_3.4"; only the
        // last part carries a prefix.
        var keywords = $"{cohort},{configRepository.GetConfigVersion()},app_version_{configRepository.GetCoreAppVersion()}";
        adsRepository.PassSearchKeywords(keywords);
        firebaseRepository.SetUserProperty("cohort_name", cohort);
        appmetricaRepository.SetUserProperty("cohort_name", cohort);
        Log.PublicInfo($"PostUserPassportDataFunction: keywords {keywords}");
    }
}
