namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for a player's profile.</summary>
public sealed class GetPlayerDataForm(string? playerId) : KnownPlayerForm(playerId);
