namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The sounds of the tile game.</summary>
public interface IBrindleAudioRepository : ICommonAudioRepository
{
    /// <summary>A tile is put on the table.</summary>
    void PlayDiceSfx();

    /// <summary>A tile comes from the boneyard.</summary>
    void PlayDrawDiceSfx();

    /// <summary>A move brings points.</summary>
    void PlayScoreSfx();

    void PlayRouletteSpinSfx();

    void PlayJackpotTokenSfx();
}
