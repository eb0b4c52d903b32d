/*
 * Gives the RateAppScene base this game's presenter and lets it open the dialog through
 * BrindleNavigator; it has no layout of its own, so the callback it registers does nothing.
 */
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Asks for a rating of the tile game.</summary>
[SceneAttributes(Endpoint)]
public sealed class BrindleRateAppScene : RateAppScene<BrindleRateAppPresenter>
{
    public const string Endpoint = "RateApp";

    public static void Register() => SceneRegistry.Register<BrindleRateAppScene>(static _ => { });

    protected override Task<SceneController?> OpenRateAppDialog(SceneController instigator) => BrindleNavigator.Instance.OpenRateAppDialog(instigator);
}
