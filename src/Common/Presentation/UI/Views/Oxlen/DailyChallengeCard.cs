/*
 * Passes a date and the visibility of two hints on to the card's parts; the hints are switched
 * independently, so showing one doesn't hide the other.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>Invites to today's challenge, or tells that it is done.</summary>
public class DailyChallengeCard : AbstractButton
{
    public TextLabel Date { get; set; } = null!;

    public SceneObject ActionHintPlay { get; set; } = null!;

    public SceneObject ActionHintCompleted { get; set; } = null!;

    public void SetDate(string date) => Date.Text = date;

    public void SetActionHintPlayVisible(bool visible) => ActionHintPlay.SetActive(visible);

    public void SetActionHintCompletedVisible(bool visible) => ActionHintCompleted.SetActive(visible);
}
