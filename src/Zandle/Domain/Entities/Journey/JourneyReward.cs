namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>The trophy that a finished journey leaves.</summary>
public sealed record JourneyReward(string Id, string Path, string Title, DateTime ReceivedAt);
