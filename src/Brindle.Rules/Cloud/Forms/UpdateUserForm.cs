/*
 * Gathers a profile change in two parts, one shared by all games and one for this game; each
 * constructor leaves both parts set.
 */
namespace Kestrova.Core.Cloud.Forms;

/// <summary>Changes the player's profile; what is absent stays as it is.</summary>
public sealed class UpdateUserForm
{
    public UpdateUserForm()
    {
    }

    /// <summary>
    /// GameClient keeps the empty object of its initializer, so only the user id is filled in.
    /// </summary>
    public UpdateUserForm(string? userId) => GlobalUser = new() { UserId = userId };

    public UpdateUserForm(
        string? userId, string? playFabId, string? locations, string? pushToken, string? clientVersion, string? displayName, string? avatarUrl)
    {
        GlobalUser = new() { UserId = userId, PlayFabId = playFabId, Locations = locations };
        GameClient = new() { PushToken = pushToken, ClientVersion = clientVersion, DisplayName = displayName, AvatarUrl = avatarUrl };
    }

    public GlobalUserParams GlobalUser { get; set; } = new();

    public GameClientParams GameClient { get; set; } = new();
}
