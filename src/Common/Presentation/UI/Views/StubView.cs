using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A message in the place of content that is not there.</summary>
public class StubView : View
{
    public LocalizedText Message { get; set; } = null!;

    public SceneObject Content { get; set; } = null!;

    public AbstractAnimation? EnterAnimation { get; set; }

    public AbstractAnimation? ExitAnimation { get; set; }

    /// <summary>What was last asked for; set it only while building.</summary>
    public bool IsVisible { get; set; }

    public void SetMessage(string message) => Message.SetLocalizedText(message);

    public void SetVisible(bool visible)
    {
        var changed = IsVisible != visible;
        IsVisible = visible;
        if (visible || !changed)
            Content.SetActive(visible);
        if (changed)
            AnimationsUtils.CreateTransition(EnterAnimation, ExitAnimation, visible).Run();
    }
}
