using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The pips left in a hand after the round, or a tile's outline for an empty one.</summary>
public sealed class HandWeightView : View
{
    public static HandWeightView Build(SceneObject parent) => throw new NotImplementedException();

    /// <param name="weight">-1 for whoever has emptied the hand.</param>
    public void SetWeight(int weight) => throw new NotImplementedException();

    public void SetVisible(bool visible) => throw new NotImplementedException();
}
