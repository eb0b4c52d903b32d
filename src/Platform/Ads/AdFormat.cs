/*
 * Names the kinds of ad; HouseAds never shows an Mrec.
 */
namespace Kestrova.Platform.Ads;

public enum AdFormat
{
    Interstitial,
    Rewarded,
    Banner,
    Mrec,
}
