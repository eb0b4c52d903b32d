/*
 * Makes a capsule with a points label, together with the animations that bring it in and take it
 * out. Instances come from Template, which builds them with Build. The owner sets the score and
 * plays the two animations, as nothing here starts them.
 */
using System.Globalization;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Earned points on an amber capsule.</summary>
public sealed class ScoreProjectileView : View
{
    private TextLabel _score = null!;

    public static Template<ScoreProjectileView> Template { get; } = new(Build);

    public AbstractAnimation EnterAnimation { get; private set; } = null!;

    public AbstractAnimation ExitAnimation { get; private set; } = null!;

    /// <summary>
    /// The plus is fixed text: 25 gives "+25" and 0 gives "+0". The invariant culture keeps the
    /// digits the same on every device.
    /// </summary>
    public void SetScore(int score) => _score.Text = string.Create(CultureInfo.InvariantCulture, $"+{score}");

    private static ScoreProjectileView Build(SceneObject parent)
    {
        var item = new SceneObject("Points", parent);
        item.Transform.Center(160, 100);
        var face = Kit.Surface(item, Color.White, name: "Face");
        (face.Gradient, face.Shadow) = (Palette.RewardGradient, new(Palette.Shadow, 10, 28));
        Kit.FitWidth(face.Object, 100, 150, 300, 30);
        var score = Kit.Text(face.Object, string.Empty, Kit.FontSize.Title, FontFace.Bold, Palette.OnReward);

        // Only the capsule pops up: its carrier shrinks on the way.
        var (enter, exit) = Kit.PopTransition(item, face.Object);
        return item.Add<ScoreProjectileView>(view => (view._score, view.EnterAnimation, view.ExitAnimation) = (score, enter, exit));
    }
}
