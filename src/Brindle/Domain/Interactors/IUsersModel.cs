namespace Kestrova.Common.Domain.Interactors;

/// <summary>The account of this device's player.</summary>
public interface IUsersModel
{
    /// <summary>Fails unless the server has taken the change.</summary>
    Task UpdateUser(string userName, string avatar, string country);

    /// <summary>Signs out in any case.</summary>
    Task DeleteUser();
}
