namespace Kestrova.Common.Domain.Entities;

/// <summary>The state of an on/off setting.</summary>
public enum OptionState
{
    None = 0,
    Enabled = 1,
    Disabled = 2,
}
