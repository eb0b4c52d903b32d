namespace Kestrova.Common.Domain.Boundaries;

/// <summary>How the game signs in while it is being tested.</summary>
public interface IAuthSettingsRepository
{
    /// <summary>Every sign-in makes a new account.</summary>
    bool IsRandomUserAuthEnabled { get; set; }

    bool IsIgnorePlayFabAuthEnabled { get; set; }
}
