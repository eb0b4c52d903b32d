namespace Kestrova.Common.Domain.Entities;

/// <summary>Events that are sent when a full-screen ad opens and closes, besides the usual ones. An empty name sends nothing.</summary>
public sealed class CustomAdEvent(string? onAdOpenEvent, string? onAdCloseEvent, bool isCumulative)
{
    public string? OnAdOpenEvent { get; } = onAdOpenEvent;

    public string? OnAdCloseEvent { get; } = onAdCloseEvent;

    /// <summary>Whether the device also counts the events.</summary>
    public bool IsCumulative { get; } = isCumulative;
}
