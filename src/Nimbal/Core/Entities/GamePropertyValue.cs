/*
 * Joins a property's id to its value.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The value of one game property.</summary>
public readonly record struct GamePropertyValue(string GamePropertyId, PropertyValue PropertyValue)
{
    /// <summary>
    /// Equality still compares the value too; values of the same property merely share a hash.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(GamePropertyId);

    public override string ToString() => $"'{GamePropertyId}', '{PropertyValue}'";
}
