namespace Kestrova.Core.Cloud;

/// <summary>Says where the server is.</summary>
public interface IHostProvider
{
    /// <summary>The address before the functions' paths, without a slash at its end. Asked for every request anew.</summary>
    string GetHost();
}
