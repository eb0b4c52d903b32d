namespace Kestrova.Common.Domain.Entities;

/// <summary>How far the player got on one day. There is one a day: two with the same id are the same.</summary>
/// <param name="progress">0 to 100.</param>
public sealed class DailyChallengeResult(DateTime id, int progress, bool completed, string gameSaveData, bool hasGameSave)
    : IEquatable<DailyChallengeResult>
{
    public static DailyChallengeResult None => new(DateTime.MinValue, 0, false, string.Empty, false) { IsNone = true };

    public DateTime Id { get; } = id;

    public int Progress { get; } = progress;

    public bool IsCompleted { get; } = completed;

    public string GameSaveData { get; } = gameSaveData;

    public bool HasGameSave { get; } = hasGameSave;

    public bool IsNone { get; private init; }

    public bool Equals(DailyChallengeResult? other) => other is not null && Id == other.Id;

    public override bool Equals(object? obj) => Equals(obj as DailyChallengeResult);

    public override int GetHashCode() => Id.GetHashCode();
}
