namespace Kestrova.Common.Data.Photon;

/// <summary>Holds the connection to a realtime server where a version has one. This one has none.</summary>
public sealed class BrindlePhotonServer
{
    public static void Create()
    {
    }
}
