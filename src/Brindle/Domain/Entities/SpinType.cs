namespace Kestrova.Common.Domain.Entities;

/// <summary>What a spin costs.</summary>
public enum SpinType
{
    None = 0,
    Free = 1,
    Paid = 2,
    Ad = 3,
}
