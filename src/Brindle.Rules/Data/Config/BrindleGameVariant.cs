namespace Kestrova.Common.Data.Config;

/// <summary>The variants as the configuration names them.</summary>
public static class BrindleGameVariant
{
    public const string AllFives = "five";
    public const string Draw = "draw";
    public const string Block = "block";
}
