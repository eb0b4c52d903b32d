using System.Numerics;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>One player's tiles in a row around the middle of its object.</summary>
public sealed class PlayerHandView : View
{
    public interface IViewListener
    {
        void OnSelectedDiceChanged(PlayerDiceView diceView, bool confirmed);

        void OnDropDice(PlayerHandView handView, PlayerDiceView diceView);

        void OnDiceDrag(PlayerHandView handView, PlayerDiceView diceView, Vector3 position, bool thresholdPassed);
    }

    public IViewListener? Listener { get; set; }

    public PlayerHandViewModel? Hand { get; private set; }

    /// <summary>Where tiles come from that were nowhere before; the hand's own middle without it.</summary>
    public Transform? SpawnPoint { get; set; }

    /// <param name="width">The room for the row; more tiles make all of them smaller.</param>
    /// <param name="cell">Half a tile's width, where the row has room: 58 for the player's own hand.</param>
    public static PlayerHandView Build(SceneObject parent, DiceViewPoolManager pool, float width, float cell) => throw new NotImplementedException();

    public void Initialize() => throw new NotImplementedException();

    public void SetPlayerHand(PlayerHandViewModel hand) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();
}
