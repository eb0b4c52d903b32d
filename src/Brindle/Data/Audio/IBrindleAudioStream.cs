namespace Kestrova.Common.Data.Audio;

/// <summary>The tile game's sounds.</summary>
public interface IBrindleAudioStream : ICommonAudioStream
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
