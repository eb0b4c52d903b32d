namespace Kestrova.Common.Presentation.Models;

/// <summary>So many points may win a game among friends.</summary>
public sealed record LobbyWinScoreViewModel(int Value, string Name)
{
    public static LobbyWinScoreViewModel None => new(0, "") { IsNone = true };

    public bool IsNone { get; private init; }
}
