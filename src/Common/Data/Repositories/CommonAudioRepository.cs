using Kestrova.Common.Data.Audio;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Passes requests for sounds on to the game's stream; without one it stays silent.</summary>
public class CommonAudioRepository(ICommonAudioStream? commonAudioStream) : ICommonAudioRepository
{
    public void PlayWinSfx() => commonAudioStream?.PlayWinSfx();

    public void PlayNavigationButtonClickSfx() => commonAudioStream?.PlayNavigationButtonClickSfx();

    public void PlayAbstractButtonClickSfx() => commonAudioStream?.PlayAbstractButtonClickSfx();

    public void PlayToggleButtonClickSfx() => commonAudioStream?.PlayToggleButtonClickSfx();
}
