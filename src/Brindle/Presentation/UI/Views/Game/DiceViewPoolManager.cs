using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>Keeps tiles that have lost their place, so that the same tile glides to its next one.</summary>
public sealed class DiceViewPoolManager : Component
{
    /// <summary>Put it into the table before the board and the hands, as large as the table.</summary>
    public static DiceViewPoolManager Build(SceneObject parent) => throw new NotImplementedException();

    public void ReserveAll() => throw new NotImplementedException();
}
