using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The sounds of the board and of the score.</summary>
public interface IZandleAudioRepository : ICommonAudioRepository
{
    void PlayBoardCellToggleSfx();

    void PlayBoardCopySfx();

    void PlayBoardPastSfx();

    void PlayScoreSfx();

    void PlayBoardRemoveRowSfx();

    void PlayGameNewRecord();

    void PlayGameStageCompleteSfx();

    /// <summary>Sets the pitch of every later score sound; 1 is its own.</summary>
    void SetScoreSfxPitch(float pitch);
}
