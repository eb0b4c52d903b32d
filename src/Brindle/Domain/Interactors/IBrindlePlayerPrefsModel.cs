namespace Kestrova.Common.Domain.Interactors;

/// <summary>What the player has already seen of the chat.</summary>
public interface IBrindlePlayerPrefsModel
{
    bool HasSentMessages { get; set; }

    bool IsUserSeenStartChattingHint { get; set; }
}
