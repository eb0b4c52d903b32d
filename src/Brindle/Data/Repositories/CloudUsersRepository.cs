/*
 * Changes or deletes the signed-in user on the server and brings this device in line afterwards.
 * An update fills in a missing country, sends the form, and saves the profile locally only once
 * the server has agreed. Deleting also ends the Firebase and Facebook sign-ins.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class CloudUsersRepository : ICloudUsersRepository
{
    public Task UpdateUser(string userName, string avatar, string? country) => RequestsInTurn.Profile.Run(async () =>
    {
        // The country can be looked up only by player id, so without one it goes out as it came.
        if (string.IsNullOrEmpty(country) && ClientData.HasPlayerId)
            country = FindCountry();

        var form = new UpdateUserForm(ClientData.UserId, null, country, null, null, userName, avatar);
        var answer = await BrindleCloudServices.Users.Deprecated().UpdateUser(form).Send();
        // Throwing here keeps a refused change out of the local database.
        if (!answer.IsSuccess)
            throw new InvalidDataException($"The profile was not changed: {answer.Message}");

        Save(userName, avatar, country);
        return true;
    });

    public async Task DeleteUser()
    {
        // The server comes first: if the deletion fails, the exception leaves the sign-ins below
        // untouched.
        await BrindleCloudServices.Users.DeleteUser().Send();
        FirebaseClient.DefaultInstance.Clear();

        // Or the next player here would be called by this one's name.
        new FacebookRepository().Logout();
    }

    /// <summary>
    /// May still return null or an empty text when the player has no row or the row has no country;
    /// the update is sent all the same.
    /// </summary>
    private static string? FindCountry()
    {
        Log.PublicWarning("IUsersRepository.UpdateUser called with empty 'country' - replaced with local value!");
        var country = CommonDatabase.Players.SelectPlayer(ClientData.PlayerId)?.Country;
        if (string.IsNullOrEmpty(country))
            Log.PublicWarning("IUsersRepository.UpdateUser replace 'country' with local value failed!");
        return country;
    }

    private static void Save(string userName, string avatar, string? country)
    {
        var isSaved = CacheWriter.Write(() =>
        {
            var playerId = ClientData.PlayerId;
            // Makes sure there is a row, since the updates below need one to change.
            CommonDatabase.Players.InsertOrIgnore(playerId, ClientData.UserId);
            CommonDatabase.Players.UpdatePlayerInfo(playerId, userName, avatar);
            // An unknown country must not wipe out one that is already stored.
            if (!string.IsNullOrEmpty(country))
                CommonDatabase.Players.UpdatePlayerCountry(playerId, country);
        });
        if (isSaved)
            CommonDatabase.Players.NotifyDataSetChanged();
    }
}
