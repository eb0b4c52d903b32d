namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>The keys of a game save map inside another document.</summary>
public static class UsersGamesSavesScheme
{
    public const string Id = "id";
    public const string OwnerId = "owner_id";
    public const string Data = "data";
    public const string GameType = "game_type";
    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";
}
