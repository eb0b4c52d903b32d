using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks about a player, who is the signed-in one where none is named.</summary>
public abstract class KnownPlayerForm : FirebaseRequestForm
{
    protected KnownPlayerForm(string? playerId)
    {
        IsRequestedAlreadyKnownPlayer = !string.IsNullOrEmpty(playerId);
        if (IsRequestedAlreadyKnownPlayer)
            PlayerId = playerId;
    }

    public bool IsRequestedAlreadyKnownPlayer { get; }
}
