namespace Kestrova.Platform.Cloud;

/// <summary>Stands in a write for the time at which the server stores it.</summary>
public sealed class ServerTime
{
    public static readonly ServerTime Value = new();

    private ServerTime()
    {
    }

    public override string ToString() => "server time";
}
