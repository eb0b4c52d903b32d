namespace Kestrova.Engine;

/// <summary>Which game this program is. Its name stands on the player's folder and before each of its settings.</summary>
public static class ThisGame
{
    /// <summary>Given before anything else of the game runs.</summary>
    public static string Name { get; set; } = "Kestrova";

    /// <summary>The environment's word for this game, such as BRINDLE_DATA for "DATA"; none where nothing is said.</summary>
    public static string? Setting(string name) =>
        Environment.GetEnvironmentVariable($"{Name.ToUpperInvariant()}_{name}") is { Length: > 0 } value ? value : null;

    /// <summary>The path of something that every game has its own of, in the game's folder of the assets.</summary>
    public static string Asset(string path) => $"{Name}/{path}";
}
