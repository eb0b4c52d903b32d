namespace Kestrova.Platform.Ads;

/// <summary>What one ad says.</summary>
/// <param name="Label">Tells the player that this is an ad.</param>
public sealed record HouseAdText(string Label, string Title, string Text);
