using Kestrova.Brindle.Server.Storage;

namespace Kestrova.Brindle.Server.Calls;

/// <summary>What a function works with: the tables, the rules of the house, the time, and who asks.</summary>
public sealed record Call(Tables Tables, HouseRules Rules, DateTimeOffset Time)
{
    /// <summary>The player whom the token belongs to; empty while signing in.</summary>
    public string Player { get; init; } = "";

    /// <summary>The code of the language that the player reads.</summary>
    public string Language { get; init; } = "";

    public long Now => Time.ToUnixTimeSeconds();

    public string Say(string name, params object?[] arguments) => Rules.Texts.Get(Language, name, arguments);
}
