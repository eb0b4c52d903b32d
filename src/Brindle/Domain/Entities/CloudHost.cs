namespace Kestrova.Common.Domain.Entities;

/// <summary>A server that the game can use.</summary>
public sealed class CloudHost(string host, string name, bool isActive)
{
    public string Host { get; } = host;

    public string Name { get; } = name;

    public bool IsActive { get; } = isActive;
}
