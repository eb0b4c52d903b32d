using Kestrova.Core.Audio;

namespace Kestrova.Common.Data.Audio;

/// <summary>The sounds that every game has.</summary>
public interface ICommonAudioStream : IAudioStream
{
    void PlayWinSfx();

    void PlayNavigationButtonClickSfx();

    void PlayAbstractButtonClickSfx();

    void PlayToggleButtonClickSfx();
}
