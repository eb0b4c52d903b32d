namespace Kestrova.Core.Navigation;

/// <summary>A screen that was shown, and what it was shown with.</summary>
public sealed record NavigationHistoryItem(string Endpoint, Bundle? Args);
