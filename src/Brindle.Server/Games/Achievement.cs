namespace Kestrova.Brindle.Server.Games;

/// <summary>An award for playing.</summary>
/// <param name="Id">Also the name of its picture and of what is said about it.</param>
/// <param name="Every">It is earned once more each time the feat has grown by so much.</param>
/// <param name="IsOnce">Whether it is earned but once.</param>
public sealed record Achievement(string Id, Feat Feat, int Every, bool IsOnce = false)
{
    /// <summary>How often it was earned by whoever has come so far.</summary>
    internal int CountAt(int reached) => IsOnce ? Math.Min(reached / Every, 1) : reached / Every;
}
