using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lies over the game for the moment before and after an ad, with another picture each time.</summary>
public sealed partial class AdBreakView : View
{
    private AbstractAnimation _showAnimation = null!;
    private AbstractAnimation _hideAnimation = null!;
    private Image _icon = null!;
    private List<Sprite> _iconSprites = null!;
    private int _spriteIndex;

    public void Show()
    {
        if (_spriteIndex >= _iconSprites.Count)
            _spriteIndex = 0;
        _icon.Sprite = _iconSprites[_spriteIndex++];
        _hideAnimation.StopIfPlaying();
        _showAnimation.Play();
    }

    public void Hide()
    {
        _showAnimation.StopIfPlaying();
        _hideAnimation.Play();
    }
}
