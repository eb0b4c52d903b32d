using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>The users that this device knows: its player, and others that were looked at.</summary>
public interface ILocalUsersRepository
{
    LocalUser? GetLocalUser(string userId);

    void AddOrUpdateLocalUser(LocalUser user);

    void AddOrIgnoreLocalUser(LocalUser user);

    /// <summary>Stores a user made on this device, created now and not yet in the cloud.</summary>
    void CreateLocalUser(UserRawData user);

    /// <summary>Deletes the user with everything that belongs to it.</summary>
    void DeleteLocalUser(string userId);

    void SetLocalUserName(string userId, string name);

    void SetLocalUserAvatar(string userId, string avatar);

    void SetLocalUserCountry(string userId, string country);

    void SetLocalUserDirty(string userId, bool isDirty);

    /// <summary>Moves the user and everything that belongs to it to another id, unless that id is taken.</summary>
    /// <remarks>All of it is marked for the cloud, which knows nothing under the new id.</remarks>
    void SetLocalUserNewId(string userId, string newUserId);

    /// <summary>Moves to another user whatever that user has no record of; the rest stays where it is.</summary>
    void MoveMissingRecords(string userId, string newUserId);

    /// <summary>Clears the dirty flag of a user who still is what was pushed.</summary>
    void ConfirmPushedLocalUser(User user);
}
