/*
 * Joins game, property and value into one text, in the invariant culture so that 1.5 reads alike
 * under every device language.
 */
using System.Globalization;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>What the token of a statistic signs.</summary>
public readonly record struct LocalUserGameStatisticsItemTokenSource(
    string GameTypeId, string GamePropertyId, PropertyValue PropertyValue)
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{GameTypeId}-{GamePropertyId}-{PropertyValue.Value}");
}
