using Kestrova.Common.Data.Audio;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Passes requests for the tile game's sounds on to its stream; without one it stays silent.</summary>
public sealed class BrindleAudioRepository(IBrindleAudioStream? audioStream) : CommonAudioRepository(audioStream), IBrindleAudioRepository
{
    public void PlayDiceSfx() => audioStream?.PlayDiceSfx();

    public void PlayDrawDiceSfx() => audioStream?.PlayDrawDiceSfx();

    public void PlayScoreSfx() => audioStream?.PlayScoreSfx();

    public void PlayRouletteSpinSfx() => audioStream?.PlayRouletteSpinSfx();

    public void PlayJackpotTokenSfx() => audioStream?.PlayJackpotTokenSfx();
}
