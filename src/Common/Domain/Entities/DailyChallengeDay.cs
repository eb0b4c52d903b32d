namespace Kestrova.Common.Domain.Entities;

/// <summary>A day of the calendar, whatever the time of day in its id.</summary>
/// <param name="available">Whether it can be played.</param>
public sealed class DailyChallengeDay(DateTime id, bool available) : IEquatable<DailyChallengeDay>
{
    public DateTime Id { get; } = id;

    public bool IsAvailable { get; } = available;

    /// <summary>What the player has reached, once that is known.</summary>
    public DailyChallengeResult? Result { get; set; }

    public bool Equals(DailyChallengeDay? other) => other is not null && Id.Date == other.Id.Date;

    public override bool Equals(object? obj) => Equals(obj as DailyChallengeDay);

    public override int GetHashCode() => Id.Date.GetHashCode();
}
