namespace Kestrova.Common.Tests.Data.Cloud;

/// <summary>What can happen between a game and its server.</summary>
internal enum Trouble
{
    None,

    /// <summary>Nothing reaches the server.</summary>
    Down,

    /// <summary>The server does what it is asked, but dies before it answers.</summary>
    LostAnswer,

    /// <summary>The server does what it is asked, and keeps the game waiting.</summary>
    Silence,

    /// <summary>The answer is a page that somebody else has put in between.</summary>
    Nonsense,

    /// <summary>The answer is well-formed, yet holds nothing.</summary>
    NoResult,

    /// <summary>All is well, and nothing is said.</summary>
    Empty,
}
