using Kestrova.Common.Data.Audio;

namespace Kestrova.Zandle.Data.Audio;

/// <summary>The puzzle's sounds, beside those that every game has.</summary>
public interface IZandleAudioStream : ICommonAudioStream
{
    void PlayBoardCellToggleSfx();

    void PlayBoardCopySfx();

    void PlayBoardPastSfx();

    void PlayBoardRemoveRowSfx();

    void PlayGameStageCompleteSfx();

    void PlayGameNewRecord();

    void PlayScoreSfx();

    void SetScoreSfxPitch(float pitch);
}
