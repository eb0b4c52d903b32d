/*
 * Ties the shared rating scene to this game: the base class works with ZandleRateAppPresenter,
 * while this class supplies the registration and opens the rating dialog through the game's own
 * navigator.
 */
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Navigation;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>Asks for a rating of the puzzle.</summary>
[SceneAttributes(Endpoint)]
public sealed class ZandleRateAppScene : RateAppScene<ZandleRateAppPresenter>
{
    public const string Endpoint = "RateApp";

    public static void Register() => SceneRegistry.Register<ZandleRateAppScene>(static _ => { });

    protected override Task<SceneController?> OpenRateAppDialog(SceneController instigator) =>
        ZandleNavigator.Instance.OpenRateAppDialog(instigator);
}
