/*
 * Builds a card with a golden bulb, an amount on its badge, a button to watch and one to close.
 * The shade behind the card is kept as well, because a tap on it also closes this dialog. The
 * fields are filled here and bound in the other half of the class.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class FreeHintsDialogScene
{
    private TouchView _closeArea = null!;
    private AbstractButton _buttonClose = null!;
    private AbstractButton _buttonWatch = null!;
    private TextLabel _hintsAmount = null!;

    public static void Register() => SceneRegistry.Register<FreeHintsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.FreeHintsTitle);
        // Empty until SetHintsAmount writes the number.
        _hintsAmount = Gift(card);
        _buttonWatch = Kit.PrimaryButton(card, StringId.WatchButton, Icons.Video);
        _buttonClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>A golden lightbulb with the number of them on its rim.</summary>
    internal static TextLabel Gift(SceneObject card)
    {
        const float diameter = 280;
        var gift = Kit.Surface(card, Palette.RewardSoft.WithAlpha(0.5f), name: "Gift").Object;
        gift.Add<LayoutElement>(static element => element.PreferredSize = new(diameter, diameter));
        Kit.Icon(gift, "Images/LightbulbGold", 190, Color.White);
        var badge = Kit.Surface(gift, Color.White, name: "Amount");
        (badge.Gradient, badge.BorderWidth, badge.BorderColor) = (Palette.RewardGradient, 6, Palette.Card);
        // Anchored to the lower right corner and pushed 24 out to the right and 10 up, so the
        // badge overhangs the bulb's disc.
        badge.Transform.Place(new(1, 0), 130, 88, 24, 10);
        return Kit.Text(badge.Object, string.Empty, Kit.FontSize.Button, FontFace.Bold, Palette.OnColor);
    }
}
