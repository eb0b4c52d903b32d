using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed class PlayerDiceView : View
{
    public PlayerDiceViewModel Dice { get; private set; } = null!;
}
