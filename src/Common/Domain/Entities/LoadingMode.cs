namespace Kestrova.Common.Domain.Entities;

/// <summary>Whether a model loads from the device or from the cloud first.</summary>
public enum LoadingMode
{
    Local = 0,
    Remote = 1,
}
