namespace Kestrova.Common.Domain.Entities;

/// <summary>Somebody who plays, as the back end knows him.</summary>
/// <param name="avatarUrl">The name of a built-in picture, or a web address.</param>
/// <param name="isMe">Whether it is the player at this device.</param>
public class Player(string id, string userId, string nickname, string avatarUrl, string country, bool isMe)
{
    public string Id { get; } = id;

    public string UserId { get; } = userId;

    public string Nickname { get; } = nickname;

    public string AvatarUrl { get; } = avatarUrl;

    public string Country { get; } = country;

    public bool IsMe { get; } = isMe;
}
