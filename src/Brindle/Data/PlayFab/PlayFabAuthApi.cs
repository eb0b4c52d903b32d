namespace Kestrova.Common.Data.PlayFab;

/// <summary>That service is no longer asked: nobody is known there.</summary>
public sealed class PlayFabAuthApi : IPlayFabAuthApi
{
    public Task<PlayFabAuthResponse> Authorize() => Task.FromResult(PlayFabAuthResponse.Empty);
}
