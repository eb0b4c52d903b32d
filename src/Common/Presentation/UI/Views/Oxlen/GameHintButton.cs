/*
 * Keeps a hint button's badges, numbers and colours in step with what the caller reports. The two
 * flags, IsAvailable and IsEndless, are remembered because later calls depend on them: the first
 * decides whether a click sounds, the second overrules requests to show the counter or the ad
 * badge.
 */
using System.Globalization;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A hint of the game screen, with how many are left or what an ad would add.</summary>
public class GameHintButton : AbstractButton
{
    private const int Thousand = 1000;

    /// <summary>The badge with the number.</summary>
    public SceneObject Counter { get; set; } = null!;

    /// <summary>The badge that offers an ad.</summary>
    public SceneObject IndicatorAd { get; set; } = null!;

    public SceneObject IndicatorInfinity { get; set; } = null!;

    public TextLabel CounterText { get; set; } = null!;

    public TextLabel AdFillCountText { get; set; } = null!;

    public Graphic? CounterBackground { get; set; }

    public Graphic? Icon { get; set; }

    public Color AvailableColor { get; set; }

    public Color UnavailableColor { get; set; }

    /// <summary>Draws the eye to this hint.</summary>
    public AbstractAnimation? ButtonHintAnimation { get; set; }

    public bool IsAvailable { get; private set; }

    public bool IsEndless { get; private set; }

    /// <summary>
    /// Whole thousands are cut, not rounded: 999 stays "999", while 1000 and 1999 both give "1K".
    /// </summary>
    public void SetHintCount(int count) =>
        CounterText.Text = count >= Thousand ? $"{count / Thousand}K" : count.ToString(CultureInfo.InvariantCulture);

    public void SetAdFillCount(int count) => AdFillCountText.Text = $"+{count}";

    public void SetAvailable(bool available)
    {
        IsAvailable = available;
        var color = available ? AvailableColor : UnavailableColor;
        Icon.SetColor(color);
        CounterBackground.SetColor(color);
    }

    public void SetEndless(bool endless)
    {
        // Stored before the badges change, so that later calls to SetAdIndicatorVisible can't
        // bring the ad badge back.
        IsEndless = endless;
        if (!endless)
            return;
        IndicatorAd.SetActive(false);
        CounterText.Object.SetActive(false);
        IndicatorInfinity.SetActive(true);
    }

    /// <summary>
    /// While hints are endless, even a request to show the counter hides it.
    /// </summary>
    public void SetCounterVisible(bool visible) => Counter.SetActive(visible && !IsEndless);

    public void SetAdIndicatorVisible(bool visible) => IndicatorAd.SetActive(visible && !IsEndless);

    public void PlayButtonHintAnimation() => ButtonHintAnimation?.PlayIfNotStarted();

    protected override void PlayOnClickSfx()
    {
        // An unavailable hint is silent when clicked, as is one for which SetAvailable hasn't been
        // called yet.
        if (IsAvailable)
            base.PlayOnClickSfx();
    }
}
