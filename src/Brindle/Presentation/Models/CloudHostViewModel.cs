namespace Kestrova.Common.Presentation.Models;

/// <summary>A server that testers can choose.</summary>
public sealed class CloudHostViewModel(string host, string name, bool isActive)
{
    public string Host { get; } = host;

    public string Name { get; } = name;

    public bool IsActive { get; } = isActive;
}
