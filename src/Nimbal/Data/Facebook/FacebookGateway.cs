/*
 * Answers the login state, the profile and the sign-in through the social network's client. Each
 * call first awaits the shared initializer, then asks the client itself or a request object made
 * for that one call.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Facebook;

/// <summary>Uses the social network's client, which it starts first.</summary>
public sealed class FacebookGateway : IFacebookGateway
{
    private readonly FacebookInitializer _facebookInitializer = new();

    public async Task<bool> IsLoggedIn()
    {
        await _facebookInitializer.Initialize();
        return CloudPlatform.SocialNetwork.IsLoggedIn;
    }

    public async Task<FacebookProfile> GetFacebookProfile()
    {
        await _facebookInitializer.Initialize();
        var profile = await new GetFacebookProfileRequest().Execute();
        // Fields missing from the reply arrive here as empty texts.
        return new FacebookProfile(profile.Id, profile.Name, profile.Avatar);
    }

    public async Task<string> SignIn()
    {
        await _facebookInitializer.Initialize();
        return await new SignInWithFacebookRequest().Execute();
    }
}
