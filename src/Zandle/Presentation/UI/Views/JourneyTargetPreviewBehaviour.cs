/*
 * Plays a timed introduction as a routine: it fills in the title, score and crystals from the
 * target, switches on the part that fits the kind of game, then shows the content, waits and hides
 * it. None of it runs until the caller steps through the returned enumerator, and the fields must
 * be set by then.
 */
using System.Collections;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Introduces what a journey level asks for, for a moment before it starts.</summary>
public sealed partial class JourneyTargetPreviewBehaviour : ZandleView
{
    private SceneObject _content = null!;
    private TextLabel _title = null!;
    private SceneObject _targetScorePlacement = null!;
    private NumericTextView _targetScore = null!;
    private JourneyTargetCrystalsView _targetCrystals = null!;
    private AbstractAnimation _showAnimation = null!;
    private AbstractAnimation _hideAnimation = null!;

    public IEnumerator PlayTargetPreviewAnimation(JourneyGameTargetViewModel target)
    {
        _title.SetLocalizedText(target.IsScoreGame ? StringId.JourneyTargetScoreTitle : StringId.JourneyTargetCollectionTitle);
        _targetScore.SetNumericText(target.TargetScore);
        _targetCrystals.SetTarget(target);
        _targetScorePlacement.SetActive(target.IsScoreGame);
        _targetCrystals.Object.SetActive(target.IsCrystalsGame);
        // Stays active until the hide animation has been waited for; switching it off sooner would
        // cut that animation short.
        _content.SetActive(true);
        yield return _showAnimation.Begin();
        yield return new WaitSeconds(1);
        yield return _hideAnimation.Begin();
        _content.SetActive(false);
    }
}
