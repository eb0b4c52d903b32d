namespace Kestrova.Nimbal.Data.Client;

/// <summary>Who plays on this device.</summary>
public interface IClientGateway
{
    /// <summary>The player's user id, or the empty text.</summary>
    string GetUserId();

    /// <summary>Makes an existing user the player.</summary>
    void SetUserId(string userId);

    void Reset();
}
