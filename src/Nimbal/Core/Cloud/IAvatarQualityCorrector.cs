namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Changes a provider's picture address so that it delivers a picture of the wanted size.</summary>
public interface IAvatarQualityCorrector
{
    Uri Correct(Uri address);
}
