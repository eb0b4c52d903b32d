using System.Globalization;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The points of a move, on their way from the board to the score.</summary>
public sealed partial class ScoreProjectileView : Component
{
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;

    public TextLabel Score { get; private set; } = null!;

    public void SetScore(int score) => Score.Text = string.Create(CultureInfo.InvariantCulture, $"+{score}");

    public Routine? PlayEnterAnimation() => _enterAnimation.Begin();

    public Routine? PlayExitAnimation() => _exitAnimation.Begin();
}
