using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed class BoneyardDiceView : View
{
    public BoneyardDiceViewModel BoneyardDice { get; private set; } = null!;
}
