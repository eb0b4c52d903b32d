/*
 * The numeric values index the arrays in Fonts, so order and count must match them.
 */
namespace Kestrova.Engine;

public enum FontFace
{
    Regular,
    Medium,
    Bold,
}
