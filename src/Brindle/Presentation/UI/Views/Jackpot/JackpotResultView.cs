/*
 * Shows what a jackpot token has won: a card with avatar, prize and chip balance over a shade that
 * takes touches. Build makes the scene objects first and adds the view last, handing it the parts
 * that the setters change later. The balance moves in two stages: SetBalance only stores a number,
 * and KeepBalance or CountBalance passes the stored number on to the display. To let the player
 * see a gain, store and keep the old balance, store the new one, then count.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>What the token has won, in the middle of the screen.</summary>
public sealed class JackpotResultView : View
{
    private const float CardWidth = 640;
    private const float CardHeight = 620;

    private ImageView _avatar = null!;
    private BalanceView _chipsBalance = null!;
    private TextLabel _prize = null!;
    private TouchView _shade = null!;
    private SceneObject _confetti = null!;
    /// <summary>
    /// The balance stored last, which may differ from what _chipsBalance shows until KeepBalance or
    /// CountBalance is called.
    /// </summary>
    private long _balance;

    /// <summary>
    /// Each assignment replaces the handler on the shade. Null is allowed and leaves a handler that
    /// does nothing.
    /// </summary>
    public Action? OnTouchListener { set => _shade.OnTouchListener = _ => value?.Invoke(); }

    /// <summary>Fills its parent.</summary>
    public static JackpotResultView Build(SceneObject parent)
    {
        var root = new SceneObject("Result", parent);
        var shade = Kit.Surface(root, Palette.Shade, 0, "Shade");
        shade.CatchesPointer = true;
        Kit.Light(root, 2100, 0);
        var confetti = ConfettiView.Build(root);

        var card = Kit.Card(root, Kit.DialogRadius);
        card.Transform.Center(CardWidth, CardHeight);
        (card.Get<Panel>()!.BorderWidth, card.Get<Panel>()!.BorderColor) = (12, Palette.Reward);
        var avatar = Kit.Avatar(card, 148);
        // 74 is half of 148, so the avatar's middle sits on the card's top edge.
        avatar.Transform.Place(new(0.5f, 1), 148, 148, 0, 74);
        var chips = Kit.Surface(card, Palette.RewardSoft, name: "ChipsGround");
        chips.Transform.Center(232, 232, 0, 88);
        Kit.Drawing(chips.Object, "Sprites/ChipsMany", 176);
        var prize = Kit.Text(card, "", 112, FontFace.Bold, Palette.RewardInk);
        prize.Transform.Bottom(130, 152, 40, 40);
        var balance = BalanceView.Build(card, Icons.Chip);
        // Takes up 44 to 132 above the card's lower edge, 20 below the prize, which starts at 152.
        balance.Transform.Place(new(0.5f, 0), 180, 88, 0, 44);

        balance.SetBtnAddVisible(false);

        return root.Add<JackpotResultView>(view =>
        {
            (view._avatar, view._chipsBalance, view._prize) = (avatar, balance, prize);
            (view._shade, view._confetti) = (shade.Object.Add<TouchView>(), confetti);
        });
    }

    public void SetAvatar(string path) => _avatar.SetImage(path);

    /// <summary>While the result is not in sight the old balance stays, so that the player sees it grow.</summary>
    public void SetBalance(long balance) => _balance = balance;

    /// <summary>
    /// The confetti is switched both ways, so an ordinary prize after a jackpot turns it off again.
    /// </summary>
    public void SetPrize(int amount, bool isJackpot)
    {
        _prize.Text = amount.ToReadableNumber();
        _confetti.SetActive(isJackpot);
    }

    /// <summary>The balance from which the next prize is counted.</summary>
    public void KeepBalance() => _chipsBalance.SetBalance(_balance);

    /// <summary>
    /// With 500 kept, SetBalance(700) changes nothing on screen; this call then gives 700 as the
    /// number to count to.
    /// </summary>
    public void CountBalance() => _chipsBalance.CountTo(_balance);
}
