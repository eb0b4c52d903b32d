namespace Kestrova.Nimbal.Core.Cloud.Exceptions;

/// <summary>The cloud was used before it was started.</summary>
public sealed class CloudNotInitializedException() : NimbalCloudException("Cloud is not initialized!");
