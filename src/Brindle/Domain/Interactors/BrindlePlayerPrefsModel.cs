/*
 * Exposes two remembered flags of the player, about sent messages and the chat hint; reads and
 * writes go straight to the repository, so no copy here can become outdated.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class BrindlePlayerPrefsModel : IBrindlePlayerPrefsModel
{
    private readonly IBrindlePlayerPrefsRepository _playerPrefs = new BrindlePlayerPrefsRepository();

    public bool HasSentMessages
    {
        get => _playerPrefs.HasSentMessages;
        set => _playerPrefs.HasSentMessages = value;
    }

    public bool IsUserSeenStartChattingHint
    {
        get => _playerPrefs.IsUserSeenStartChattingHint;
        set => _playerPrefs.IsUserSeenStartChattingHint = value;
    }
}
