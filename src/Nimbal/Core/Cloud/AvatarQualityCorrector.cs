using Kestrova.Nimbal.Core.Logging;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Corrects picture addresses by the provider they come from; what can not be corrected stays as it is.</summary>
public sealed class AvatarQualityCorrector(IReadOnlyDictionary<string, IAvatarQualityCorrector> correctors)
{
    public Uri? Correct(Uri? address, string providerId)
    {
        if (address is null || !correctors.TryGetValue(providerId, out var corrector))
            return address;
        try
        {
            return corrector.Correct(address)
                ?? throw new InvalidOperationException($"Corrected avatar is null! Provider id {providerId};");
        }
        catch (Exception error)
        {
            NBLog.LogError(error);
            return address;
        }
    }
}
