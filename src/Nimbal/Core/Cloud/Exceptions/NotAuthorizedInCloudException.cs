namespace Kestrova.Nimbal.Core.Cloud.Exceptions;

/// <summary>The cloud was used without a signed-in account.</summary>
public sealed class NotAuthorizedInCloudException() : NimbalCloudException("Not authorized in Cloud!");
