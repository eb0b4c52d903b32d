namespace Kestrova.Common.Presentation.Models;

/// <summary>One sector of the wheel. Equal ones stand for the same prize, whatever they look like.</summary>
public sealed class RoulettePrizeViewModel(int id) : IEquatable<RoulettePrizeViewModel>
{
    public static RoulettePrizeViewModel None { get; } = new(-1) { IsNone = true };

    public bool IsNone { get; private init; }

    public int Id { get; } = id;

    public float Multiplier { get; init; }

    public bool IsBigWin { get; init; }

    /// <summary>Whether the wheel shows it as won.</summary>
    public bool IsActive { get; set; }

    public bool Equals(RoulettePrizeViewModel? other) => other is not null && other.Id == Id;

    public override bool Equals(object? obj) => Equals(obj as RoulettePrizeViewModel);

    public override int GetHashCode() => Id.GetHashCode();
}
