/*
 * Builds the form that signs this device in, and remembers who was let in. GetPassport reads the
 * test switches, asks the older sign-in service for an account, and fills the form from that
 * account, the local player and the imported chips and styles. OnAccessGranted later stores the
 * ids of the granted account in ClientData, which outlives the run.
 */
using System.Runtime.InteropServices;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Players;
using Kestrova.Common.Data.PlayFab;
using Kestrova.Common.Data.Repositories;
using Kestrova.Core.Cloud;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>Signs this device in, with what an older installation left.</summary>
public sealed class BrindleAuthPassportProvider : IAuthPassportProvider
{
    private readonly ImportDataProvider _importData = new();
    private readonly IPlayFabAuthApi _playFabAuthApi = new PlayFabAuthApi();

    public async Task<object> GetPassport()
    {
        var isRandom = _importData.IsPlayFabRandomModeEnabled;
        var isIgnoringLegacy = _importData.IsPlayFabIgnoreModeEnabled;
        var legacy = await _playFabAuthApi.Authorize();
        // Ignore mode wins: with both switches on, no PlayFabId is sent, though the device id is
        // still a random one. With random mode alone, an id is made up even when no older account
        // was found, and no name goes with it.
        var isWithLegacy = !isIgnoringLegacy && (isRandom || !legacy.IsEmpty);
        var isNamed = isWithLegacy && !isRandom;
        if (isWithLegacy)
            ClientData.PlayFabId = isRandom ? _importData.GetRandomPlayFabId() : legacy.PlayFabId!;

        // Only the same identifier finds the account again, once the token has expired.
        Device.KeepIdentifier();

        // Each test account is somebody else.
        var unsigned = isRandom ? null : LocalPlayer.Current;
        return new AuthorizationForm
        {
            DisplayName = isNamed ? legacy.Nickname : unsigned?.Name,
            AvatarUrl = isNamed ? legacy.Avatar : unsigned?.Avatar,
            Locations = unsigned?.Country,
            GameId = BrindleConfig.Instance.GameId,
            DeviceId = isRandom ? $"{Guid.NewGuid()}-sandbox" : Device.UniqueIdentifier,
            Origination = GetOrigination(),
            DeviceModel = RuntimeInformation.OSArchitecture.ToString(),
            OsInfo = RuntimeInformation.OSDescription,
            ClientVersion = BrindleConfig.Instance.FirebaseApiClientVersion,
            PlayFabId = isWithLegacy ? ClientData.PlayFabId : null,
            Import = new()
            {
                Chips = _importData.GetPlayerBalance(),
                BrindleStyle = [.. _importData.GetPlayerBrindleStyles()],
                AppStyles = [.. _importData.GetPlayerApplicationStyles()],
            },
        };
    }

    public void OnAccessGranted(string? userId, string? playerId)
    {
        // An incomplete answer changes nothing, so the former ids and messages stay.
        if (string.IsNullOrEmpty(userId) || string.IsNullOrEmpty(playerId))
            return;

        // The messages are the former player's.
        if (playerId != ClientData.PlayerId)
            InboxStorage.SaveMessages([]);
        // Must come after the comparison above, which needs the former player's id. On a first
        // sign-in that id is empty, so the messages are cleared then too.
        ClientData.UserId = userId;
        ClientData.PlayerId = playerId;
    }

    public string GetOrigination() => "Android";
}
