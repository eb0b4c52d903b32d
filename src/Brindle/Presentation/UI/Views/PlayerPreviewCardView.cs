using Kestrova.Core.Environment;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player on a card: who it is, and with which tiles and colours. Without a player it says what it waits for.</summary>
public sealed partial class PlayerPreviewCardView : AbstractButton
{
    public void SetName(string name) => _playerName.Text = name;

    public void SetAvatar(string path) => _playerAvatar.SetImage(path);

    public void SetCountry(string path) => _playerCountry.SetImage(path);

    public void SetDiceStyle(string styleId) => _diceStylePreview?.SetStyle(StyleGroupId.DiceView, styleId);

    public void SetApplicationStyle(string styleId) => _applicationStylePreview?.SetStyle(StyleGroupId.Application, styleId);

    public void SetDicesStyleVisible(bool visible) => _diceStylePreview?.Object.SetActive(visible);

    public void SetApplicationStyleVisible(bool visible) => _applicationStylePreview?.Object.SetActive(visible);

    /// <summary>Shows the place of a player who is not there.</summary>
    public void SetEmpty(bool empty)
    {
        _player.SetActive(!empty);
        _nobody.SetActive(empty);
        _face.Color = empty ? Palette.Background.Evaluate(0.5f) : Palette.Card;
        _face.CatchesPointer = !empty;
    }
}
