namespace Kestrova.Engine;

/// <summary>What the mouse pointer looks like.</summary>
public enum PointerShape
{
    Arrow,

    /// <summary>Over what can be pressed.</summary>
    Hand,

    /// <summary>Over what can be typed into.</summary>
    Text,
}
