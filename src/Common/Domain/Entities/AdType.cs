/*
 * Tells four kinds of ad apart; None is the default value.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>An ad's kind.</summary>
public enum AdType
{
    None = 0,
    Interstitial = 1,
    Rewarded = 2,
    Banner = 3,
    Mrec = 4,
}
