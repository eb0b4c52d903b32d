namespace Kestrova.Common.Data.PlayFab;

/// <summary>Who the player was at the sign-in service of older versions.</summary>
public sealed class PlayFabAuthResponse(string? playFabId, string? nickname, string? avatar)
{
    public static PlayFabAuthResponse Empty => new(null, null, null);

    public string? PlayFabId { get; set; } = playFabId;

    public string? Nickname { get; set; } = nickname;

    public string? Avatar { get; set; } = avatar;

    public bool IsEmpty => string.IsNullOrEmpty(PlayFabId);
}
