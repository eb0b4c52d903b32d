namespace Kestrova.Common.Domain.Entities;

/// <summary>One network that ads come from.</summary>
public sealed class AdNetwork(string id, bool isEnabled)
{
    public string Id { get; } = id;

    public bool IsEnabled { get; } = isEnabled;
}
