namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Whether low or high values come first.</summary>
public enum SortingOrder
{
    Asc = 0,
    Desc = 1,
}
