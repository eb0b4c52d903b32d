/*
 * Forwards each of the puzzle's sounds to the audio stream and hands the same stream to the common
 * base class. The stream may be null, so each call checks for it and callers need not.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Zandle.Data.Audio;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Data.Repositories;

/// <summary>Passes requests for the puzzle's sounds on to its stream; without one it stays silent.</summary>
public sealed class ZandleAudioRepository(IZandleAudioStream? audioStream) : CommonAudioRepository(audioStream), IZandleAudioRepository
{
    public void PlayBoardCellToggleSfx() => audioStream?.PlayBoardCellToggleSfx();

    public void PlayBoardCopySfx() => audioStream?.PlayBoardCopySfx();

    public void PlayBoardPastSfx() => audioStream?.PlayBoardPastSfx();

    public void PlayScoreSfx() => audioStream?.PlayScoreSfx();

    public void PlayBoardRemoveRowSfx() => audioStream?.PlayBoardRemoveRowSfx();

    public void PlayGameNewRecord() => audioStream?.PlayGameNewRecord();

    public void PlayGameStageCompleteSfx() => audioStream?.PlayGameStageCompleteSfx();

    /// <summary>
    /// The pitch is not kept here: one set while there is no stream is lost.
    /// </summary>
    public void SetScoreSfxPitch(float pitch) => audioStream?.SetScoreSfxPitch(pitch);
}
