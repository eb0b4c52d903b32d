namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for a player's inventory or statistics.</summary>
public sealed class GetUserDataForm(string? playerId) : KnownPlayerForm(playerId);
