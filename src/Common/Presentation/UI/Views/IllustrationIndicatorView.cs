/*
 * Shows one page dot through two objects; SetActive turns one on and the other off, so the two
 * looks exclude each other.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One page dot, lit or not.</summary>
public class IllustrationIndicatorView : View
{
    public SceneObject DefaultIndicator { get; set; } = null!;

    public SceneObject ActiveIndicator { get; set; } = null!;

    public void SetActive(bool value)
    {
        ActiveIndicator.SetActive(value);
        DefaultIndicator.SetActive(!value);
    }
}
