namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Whether an answer comes from the local records as they are, or after pulling the cloud's into them.</summary>
public enum DataSource
{
    Local = 0,
    Remote = 1,
}
