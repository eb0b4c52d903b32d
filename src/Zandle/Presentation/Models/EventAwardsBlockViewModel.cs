namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What was won in one event.</summary>
public sealed record EventAwardsBlockViewModel(string Id, string Title, List<EventAwardViewModel> Awards);
