namespace Kestrova.Platform.Cloud;

/// <summary>What reaches the game from outside: messages from the cloud, and links that the player opens.</summary>
public interface ICloudMessages
{
    /// <summary>Raised on any thread.</summary>
    event Action<CloudMessage>? MessageReceived;

    /// <summary>Raised on any thread, with the address that the link stands for.</summary>
    event Action<Uri>? LinkOpened;

    /// <summary>Makes a link under the game's own prefix that opens the address in the game.</summary>
    Task<Uri> CreateLink(string prefix, Uri address);
}
