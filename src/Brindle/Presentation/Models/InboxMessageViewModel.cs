namespace Kestrova.Common.Presentation.Models;

/// <summary>A message as the inbox shows it.</summary>
/// <param name="Rewards">What it brings.</param>
/// <param name="PrevLeague">The player's league before the season ended; none unless he changed it.</param>
/// <param name="ActiveLeague">The player's league now; none for a message without a league.</param>
/// <param name="LeagueResut">Whether he rose, stayed or fell.</param>
public sealed record InboxMessageViewModel(
    string MessageId,
    InboxMessageViewVariant MessageVariant,
    string Title,
    string Message,
    List<ImageViewModel> Rewards,
    LeagueViewModel? PrevLeague,
    LeagueViewModel? ActiveLeague,
    string LeagueResut)
{
    public bool HasRewards => Rewards is { Count: > 0 };
}
