namespace Kestrova.Core;

/// <summary>Gives a name a number that is the same on every machine and in every release (32-bit FNV-1a).</summary>
/// <remarks>Files refer to texts and themed values by name, code by number: derived from one another, they cannot drift apart.</remarks>
public static class StableId
{
    public static int Of(ReadOnlySpan<char> name)
    {
        var hash = 2166136261;
        foreach (var character in name)
            hash = unchecked((hash ^ character) * 16777619);
        return unchecked((int)hash);
    }
}
