namespace Kestrova.Common.Data.Cloud;

/// <summary>The passport with which a device signs in.</summary>
public sealed class AuthorizationForm
{
    public string? DisplayName { get; init; }

    public string? AvatarUrl { get; init; }

    public string? GameId { get; init; }

    public string? Locations { get; init; }

    public string? DeviceId { get; init; }

    public string? Origination { get; init; }

    public string? PushToken { get; init; }

    public string? DeviceModel { get; init; }

    public string? OsInfo { get; init; }

    public string? ClientVersion { get; init; }

    public string? PlayFabId { get; init; }

    public ImportDataForm Import { get; set; } = new();

    /// <summary>What an older installation of the game left on the device.</summary>
    public sealed class ImportDataForm
    {
        public long Chips { get; init; }

        public IReadOnlyList<string> BrindleStyle { get; set; } = [];

        public IReadOnlyList<string> AppStyles { get; set; } = [];
    }
}
