using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Decides what a player has to agree to before the first game.</summary>
public interface IAppTrackingFlowModel
{
    bool NeedRequestUserAgreements();

    bool NeedRequestAppTracking();

    bool NeedShowAppTrackingReward();
}

/// <summary>Asks for the user agreements, and never for tracking.</summary>
public sealed class AppTrackingFlowModel(IZandlePlayerPrefsRepository playerPrefsRepository) : IAppTrackingFlowModel
{
    public bool NeedRequestUserAgreements() => !playerPrefsRepository.UserAgreementsAccepted;

    public bool NeedRequestAppTracking() => false;

    public bool NeedShowAppTrackingReward() => false;
}
