/*
 * Maps the variant names used in MainMenuItems to game ids.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Config;

/// <summary>The variants as the configuration names them.</summary>
public static class BrindleGameVariant
{
    public const string AllFives = "five";
    public const string Draw = "draw";
    public const string Block = "block";

    /// <summary>
    /// Matches exactly, case included: "five" gives AllFives, while "Five" or an empty text gives
    /// None and does not throw.
    /// </summary>
    public static BrindleGameId ToGameId(string variant) => variant switch
    {
        AllFives => BrindleGameId.AllFives,
        Draw => BrindleGameId.Draw,
        Block => BrindleGameId.Block,
        _ => BrindleGameId.None,
    };
}
