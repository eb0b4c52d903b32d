using System.Globalization;
using System.Web;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Sets width and height in the query of a Facebook picture's address.</summary>
public sealed class FacebookAvatarQualityCorrector(int size) : IAvatarQualityCorrector
{
    private const string WidthParam = "width";
    private const string HeightParam = "height";

    private readonly string _requiredAvatarSize = size.ToString(CultureInfo.InvariantCulture);

    public Uri Correct(Uri address)
    {
        var parameters = HttpUtility.ParseQueryString(address.Query);
        parameters[WidthParam] = _requiredAvatarSize;
        parameters[HeightParam] = _requiredAvatarSize;
        return new UriBuilder(address) { Query = parameters.ToString() }.Uri;
    }
}
