using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for one mini-game, or for all where none is named.</summary>
public sealed class GetMiniGamesForm(string? miniGameId) : FirebaseRequestForm
{
    public string? MiniGameId { get; init; } = miniGameId;
}
