using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>The league that a player is in.</summary>
public sealed record PlayerLeagueData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public int Index { get; init; }

    public bool IsValid => Id.Length > 0;
}
