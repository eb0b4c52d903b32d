using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Leads the ads on the screens to the running application's ads model.</summary>
internal static class RunningAds
{
    public static IAdsModel CreateModel(string complaint = "Your application class must implement the ICommonApplication interface!") =>
        (ICommonApplication.Impl.Instance ?? throw new InvalidOperationException(complaint)).GetInteractorsFactory().CreateAdsModel();
}
