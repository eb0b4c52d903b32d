/*
 * Asks the view for an ad break, empties the table shortly after, and ends only when the client is
 * ready again.
 */
using System.Collections;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Has the game wait for an ad, and clears the table behind it.</summary>
public sealed class AdBreakController(PresenterGameModel model, IGameView view, string placement) : GameEventController(model, view)
{
    public override IEnumerator Execute()
    {
        Local.SetBannerVisible(false);
        Local.IsAdBreakDialogOpen = true;
        View.ShowAdBreak(placement);
        yield return new WaitSeconds(0.43f);
        // Comes 0.43 seconds after the ad was asked for, so the table is not emptied at the same
        // moment.
        View.Clear();
        yield return new WaitSeconds(ShowTime);
        yield return WaitWhenClientReady();
        yield return null;
    }
}
