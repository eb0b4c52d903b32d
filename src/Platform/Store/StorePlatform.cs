using Kestrova.Engine;

namespace Kestrova.Platform.Store;

/// <summary>The store that the game came from.</summary>
public static class StorePlatform
{
    private static readonly GameSlot<IReviewManager> s_reviews = new();

    /// <summary>None until somebody offers a place for the store's question.</summary>
    public static IReviewManager? Reviews
    {
        get => s_reviews.Value;
        set => s_reviews.Value = value;
    }
}
