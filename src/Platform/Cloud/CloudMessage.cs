namespace Kestrova.Platform.Cloud;

/// <summary>A message that the cloud pushed to this device.</summary>
public sealed record CloudMessage(string Title, string Text);
