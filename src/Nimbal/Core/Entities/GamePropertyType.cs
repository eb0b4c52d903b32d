namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The kinds of values that a statistic may have.</summary>
public enum GamePropertyType
{
    Integer = 0,
    Long = 1,
    BigInteger = 2,
    Double = 3,
    String = 4,
}
