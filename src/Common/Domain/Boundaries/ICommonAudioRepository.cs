namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The short sounds that every screen and view may play.</summary>
public interface ICommonAudioRepository
{
    void PlayWinSfx();

    void PlayNavigationButtonClickSfx();

    void PlayAbstractButtonClickSfx();

    void PlayToggleButtonClickSfx();
}
