/*
 * Writes the stage into the banner's label and then plays the banner's animation; Build has to set
 * both fields first.
 */
using System.Collections;
using System.Globalization;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>Announces the next stage.</summary>
public sealed partial class StageUpManager : Component
{
    private TextLabel _text = null!;
    private AbstractAnimation _stageUpAnimation = null!;

    public IEnumerator PlayStageUpAnimation(int stage)
    {
        // An iterator runs nothing until it is first advanced, so the text changes only then.
        _text.Text = string.Format(CultureInfo.InvariantCulture, "{0} {1}", StringId.GameStageTitle.ToText(), stage);
        yield return _stageUpAnimation.Begin();
    }
}
