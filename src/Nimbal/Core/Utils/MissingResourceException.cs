namespace Kestrova.Nimbal.Core.Utils;

/// <summary>A resource that the framework needs is not there.</summary>
public sealed class MissingResourceException(string message) : Exception(message);
