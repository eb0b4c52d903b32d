using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed class BoardDiceView : View
{
    public BoardDiceViewModel BoardDice { get; private set; } = null!;
}
