using Kestrova.Core.Animations;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Moves while something of unknown length goes on.</summary>
public class IndeterminateProgressBar : View
{
    public AbstractAnimation LoadingAnimation { get; set; } = null!;

    public void SetVisible(bool visible)
    {
        LoadingAnimation.SetPlaying(visible);
        Object.SetActive(visible);
    }
}
