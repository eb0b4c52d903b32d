using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Models;

/// <summary>A variant as the screens offer it.</summary>
/// <param name="Cost">What a game costs in chips.</param>
public sealed record BrindleGameViewModel(BrindleGameId Id, string Name, string ShortName, string Description, int Cost)
{
    public static BrindleGameViewModel None => new(BrindleGameId.None, "", "", "", 0) { IsNone = true };

    public bool IsNone { get; private init; }

    /// <summary>The room where the player has begun it already; empty for a new game.</summary>
    public string RunningRoomId { get; init; } = "";

    public bool IsRunning => RunningRoomId.Length > 0;
}
