namespace Kestrova.Common.Domain.Entities;

/// <summary>Who chose the network that showed an ad.</summary>
public enum AppsflyerAdRevenueMediationNetworkType
{
    Appodeal = 0,
    ApplovinMax = 1,
}
