using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A mini-game: when it can be played, what that costs and what may be won.</summary>
public sealed record MiniGameData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public long AvailableAt { get; init; }

    [JsonPropertyName("price")]
    public IReadOnlyList<PriceData>? Prices { get; init; }

    public IReadOnlyList<MiniGamePrizeData>? Prizes { get; init; }

    [MemberNotNullWhen(true, nameof(Prices))]
    public bool HasPrice => Prices is { Count: > 0 };

    [MemberNotNullWhen(true, nameof(Prizes))]
    public bool HasPrizes => Prizes is { Count: > 0 };

    public bool IsValid => Id.Length > 0;
}
