namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>How far the start of the cloud client is.</summary>
public enum FirebaseInitializationState
{
    None = 0,
    Connected = 1,
    Connecting = 2,
}
