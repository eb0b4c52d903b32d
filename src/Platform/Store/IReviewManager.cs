namespace Kestrova.Platform.Store;

/// <summary>Lets the store that the game came from ask the player for a review.</summary>
public interface IReviewManager
{
    /// <summary>Prepares the question. The store may refuse, as when it has asked lately.</summary>
    Task<bool> RequestReviewFlow();

    /// <summary>Asks. What the player answers stays between them and the store.</summary>
    void LaunchReviewFlow();
}
