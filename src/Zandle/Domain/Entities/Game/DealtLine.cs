namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>What a line of digits being dealt needs to know of the digits already lying.</summary>
internal static class DealtLine
{
    private const int Ten = 10;

    public static int Complement(int digit) => Ten - digit;

    /// <summary>The digits already dealt around the position that comes next in the line.</summary>
    public static List<int> GetNeighbors(List<int>? previousLine, List<int> line)
    {
        var position = line.Count;
        List<int> neighbors = [];
        for (var index = position - 1; previousLine is not null && index <= position + 1; index++)
        {
            if (index >= 0 && index < previousLine.Count)
                neighbors.Add(previousLine[index]);
        }

        if (position > 0)
            neighbors.Add(line[position - 1]);
        return neighbors;
    }

    /// <summary>The digits that make no pair with any of the neighbours.</summary>
    public static List<int> WithoutPartners(List<int> digits, params ReadOnlySpan<int> neighbors)
    {
        List<int> rest = [.. digits];
        foreach (var neighbor in neighbors)
        {
            rest.Remove(neighbor);
            rest.Remove(Complement(neighbor));
        }

        return rest;
    }

    public static int Pick(this Random random, List<int> digits) => digits[random.Next(digits.Count)];

    /// <summary>True with the given chance.</summary>
    public static bool Hits(this Random random, float chance) => random.NextSingle() <= chance;
}
