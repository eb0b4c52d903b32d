using System.Security.Cryptography;
using System.Text.RegularExpressions;
using Kestrova.Common.Data.Firebase;

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>The id of a private room: short enough to be told and typed, too rare to be guessed.</summary>
public static partial class RoomCode
{
    private const int Length = 8;

    /// <summary>None of them looks like another.</summary>
    private const string Characters = "23456789ABCDEFGHJKMNPQRSTUVWXYZ";

    public static string New() => RandomNumberGenerator.GetString(Characters, Length);

    /// <summary>In two groups, which are easier to read out.</summary>
    public static string Show(string code) => code.Length == Length ? $"{code[..(Length / 2)]} {code[(Length / 2)..]}" : code;

    /// <summary>However it was typed, or from a pasted invitation. Empty where it can't be one; a character that was misread only leads to no room.</summary>
    public static string Read(string typed)
    {
        var code = string.Concat(typed.ToUpperInvariant().Where(static character => !char.IsWhiteSpace(character) && character != '-'));
        return code.Length == Length && code.All(char.IsAsciiLetterOrDigit) ? code : InLink().Match(typed).Groups["code"].Value.ToUpperInvariant();
    }

    /// <summary>A link may carry another one, whose signs are then written as numbers.</summary>
    [GeneratedRegex($"{DynamicLinkArgs.LobbyRoomId}(=|%3D)(?<code>[A-Z0-9]{{8}})(?![A-Z0-9])", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant | RegexOptions.ExplicitCapture)]
    private static partial Regex InLink();
}
