namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The pages of the awards.</summary>
public enum AwardsPage
{
    None = 0,
    Daily = 1,
    Events = 2,
}
