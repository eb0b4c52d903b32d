namespace Kestrova.Core.Cloud;

/// <summary>Says who signs in.</summary>
public interface IAuthPassportProvider
{
    /// <summary>The record that the server's sign-in accepts.</summary>
    Task<object> GetPassport();

    void OnAccessGranted(string? userId, string? playerId);
}
