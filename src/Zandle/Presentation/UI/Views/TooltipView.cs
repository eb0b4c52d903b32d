using System.Collections;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A bubble that tells something about what it points at.</summary>
public partial class TooltipView : View
{
    private LocalizedText? _text;

    public bool Visible { get; private set; }

    protected AbstractAnimation EnterAnimation { get; set; } = null!;

    protected AbstractAnimation ExitAnimation { get; set; } = null!;

    public void SetText(StringId text) => _text?.SetLocalizedText(text);

    /// <summary>Ends once it has come or gone.</summary>
    public IEnumerator SetVisible(bool visible)
    {
        var changed = Visible != visible;
        Visible = visible;
        if (changed)
            yield return AnimationsUtils.CreateTransition(EnterAnimation, ExitAnimation, visible);
    }
}
