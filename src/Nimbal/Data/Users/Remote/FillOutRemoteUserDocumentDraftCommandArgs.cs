using Kestrova.Nimbal.Core.Cloud;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>What to write of a user; empty texts and flags that are off leave their fields as they are.</summary>
public sealed record FillOutRemoteUserDocumentDraftCommandArgs(IDocumentDraft DocumentDraft, string UserId)
{
    public string? UserAvatar { get; init; }

    public string? UserName { get; init; }

    public string? UserCountry { get; init; }

    public string? ActiveDeviceId { get; init; }

    public bool InvalidateCreatedAt { get; init; }

    public bool InvalidateUpdatedAt { get; init; }

    public bool InvalidateLastLoggedAt { get; init; }

    public bool IsDeleted { get; init; }

    public bool HasUserAvatar => !string.IsNullOrEmpty(UserAvatar);

    public bool HasUserName => !string.IsNullOrEmpty(UserName);

    public bool HasUserCountry => !string.IsNullOrEmpty(UserCountry);

    public bool HasActiveDeviceId => !string.IsNullOrEmpty(ActiveDeviceId);
}
