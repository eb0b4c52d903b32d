namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Sets the size that follows the first "=" of a Google picture's path.</summary>
public sealed class GoogleAvatarQualityCorrector(int size) : IAvatarQualityCorrector
{
    private readonly string _requiredAvatarSizeParam = $"=s{size}-c";

    public Uri Correct(Uri address)
    {
        var builder = new UriBuilder(address);
        var start = builder.Path.IndexOf('=', StringComparison.Ordinal);
        builder.Path = (start < 0 ? builder.Path : builder.Path[..start]) + _requiredAvatarSizeParam;
        return builder.Uri;
    }
}
