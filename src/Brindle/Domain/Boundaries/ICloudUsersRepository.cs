namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The account of this device's player.</summary>
public interface ICloudUsersRepository
{
    /// <summary>Fails unless the server has taken the change.</summary>
    /// <param name="country">None to keep the present one.</param>
    Task UpdateUser(string userName, string avatar, string? country);

    /// <summary>Signs out as well. Fails, and stays signed in, unless the server has deleted the account.</summary>
    Task DeleteUser();
}
