namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What the game keeps of the server's answers.</summary>
public interface IDatabaseRepository
{
    /// <summary>Opens the cache, before anything reads from it, and forgets pictures that nobody saw for days.</summary>
    void Initialize();
}
