namespace Kestrova.Nimbal.Core.Cloud.Exceptions;

/// <summary>A read was asked for without a network.</summary>
public sealed class NetworkNotReachableException : NimbalCloudException;
