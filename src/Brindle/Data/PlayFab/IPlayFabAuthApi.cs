namespace Kestrova.Common.Data.PlayFab;

/// <summary>The sign-in service of older versions.</summary>
public interface IPlayFabAuthApi
{
    Task<PlayFabAuthResponse> Authorize();
}
