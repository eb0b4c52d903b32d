/*
 * Gives the client its credentials: those it has while they are valid, or new ones made from the
 * server's answer to the passport.
 */
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <summary>Signs the player in with the game's passport.</summary>
public sealed class AuthProvider(IAuthPassportProvider passportProvider) : IFirebaseAuthProvider
{
    /// <summary>
    /// CloudServiceFactory.Create sets its instance before it makes this provider; otherwise this
    /// line would throw.
    /// </summary>
    private readonly IAuthApi _authApi = CloudServiceFactory.Instance.Create<AuthApi>();

    public async Task<FirebaseClientCredentials> Authorize(IFirebaseClient client, bool invalidateCredentials)
    {
        // With invalidateCredentials set, even valid credentials are replaced by a new sign-in.
        if (client.Credentials.IsValid && !invalidateCredentials)
            return client.Credentials;

        var passport = await passportProvider.GetPassport();
        var answer = await client.NewCall(_authApi.Authorize(passport)).Execute() ?? throw new InvalidDataException("The sign-in answered nothing.");
        passportProvider.OnAccessGranted(answer.UserId, answer.PlayerId);
        return new(answer.GameToken, answer.UserId, answer.PlayerId);
    }
}
