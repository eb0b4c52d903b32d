using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The tiles that nobody has drawn yet, face down on a card.</summary>
public sealed class BoneyardView : View
{
    public interface IViewListener
    {
        void OnSelectedDiceChanged(BoneyardDiceView diceView, bool confirmed);

        void OnDropDice(BoneyardView boneyardView, BoneyardDiceView diceView);
    }

    public IViewListener? Listener { get; set; }

    public bool IsVisible { get; private set; }

    /// <param name="available">Asks the player to draw.</param>
    /// <param name="notAvailable">Says that nobody draws, or the other player does.</param>
    public static BoneyardView Build(SceneObject parent, DiceViewPoolManager pool, KitText available, KitText notAvailable) => throw new NotImplementedException();

    public void Initialize() => throw new NotImplementedException();

    public void SetBoneyard(BoneyardViewModel boneyard) => throw new NotImplementedException();

    public void SetVisible(bool visible) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();
}
