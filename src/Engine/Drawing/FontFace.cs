namespace Kestrova.Engine;

public enum FontFace
{
    Regular,
    Medium,
    Bold,

    /// <summary>The icon font; its characters are pictures.</summary>
    Icons,
}
