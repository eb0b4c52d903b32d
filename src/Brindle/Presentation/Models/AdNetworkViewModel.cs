namespace Kestrova.Common.Presentation.Models;

/// <summary>A network that ads come from, as testers see it.</summary>
public sealed class AdNetworkViewModel(string id, string name, bool isEnabled)
{
    public string Id { get; } = id;

    public string Name { get; } = name;

    public bool IsEnabled { get; } = isEnabled;
}
