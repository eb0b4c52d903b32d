namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Users of this device with their statistics.</summary>
public interface ILocalUsersProfilesRepository
{
    LocalUserProfile? GetLocalUserProfile(string userId);
}
