namespace Kestrova.Nimbal.Core.Cloud.Exceptions;

/// <summary>The base of the framework's own cloud errors.</summary>
public class NimbalCloudException : Exception
{
    public NimbalCloudException()
    {
    }

    public NimbalCloudException(string message)
        : base(message)
    {
    }
}
