using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Common.Presentation.UI.Widgets;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class GameScene
{
    /// <summary>Everything at the table that belongs to one player.</summary>
    /// <param name="ResultHand">The hand face up, after the round.</param>
    private sealed record PlayerViewGroup(
        PlayerHandView InGameHand, PlayerHandView ResultHand, HandWeightView HandWeight, PlayerGameView Player, ChatMessagesPublisher MessagesPublisher)
    {
        public void ClearHands()
        {
            InGameHand.Clear();
            ResultHand.Clear();
            HandWeight.SetVisible(false);
        }

        public void ShowHandWeight(int weight)
        {
            HandWeight.SetWeight(weight);
            HandWeight.SetVisible(true);
        }
    }
}
