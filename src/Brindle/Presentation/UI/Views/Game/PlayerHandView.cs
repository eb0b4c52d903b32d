/*
 * Keeps one tile view for each tile model of a hand and sets them out in a centred row that
 * shrinks to fit. SetPlayerHand hands the models to the dictionary, which creates, updates or
 * removes views through the callbacks given in the constructor, and LayOut then places them. Tiles
 * are borrowed from the shared pool and go back there when a view is removed. Touches, drags and
 * taps are passed on to Listener, which decides what a move means.
 */
using System.Numerics;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>One player's tiles in a row around the middle of its object. The more there are, the smaller they get.</summary>
public sealed class PlayerHandView : View
{
    private const float AnimationDuration = 0.33f;
    private const float Spacing = 24;
    private const float Growth = 1.08f;

    private DiceViewPoolManager _diceViewPoolManager = null!;
    private SceneObject _content = null!;
    private readonly ViewModelViewDictionary<PlayerDiceViewModel, PlayerDiceView> _playerDices;
    private Routine? _resizeRoutine;
    private float _width;
    private float _maxScale;

    /// <summary>
    /// The callbacks use the pool and the content object, which Build sets later, so no hand may be
    /// given before Build has run.
    /// </summary>
    public PlayerHandView() => _playerDices = new(CreatePlayerDiceView, static (dice, view) => view.SetDice(dice), OnRemovePlayerDiceView);

    public interface IViewListener
    {
        /// <param name="confirmed">False when a drag has not led far enough yet.</param>
        void OnSelectedDiceChanged(PlayerDiceView diceView, bool confirmed);

        void OnDropDice(PlayerHandView handView, PlayerDiceView diceView);

        void OnDiceDrag(PlayerHandView handView, PlayerDiceView diceView, Vector3 position, bool thresholdPassed);
    }

    public IViewListener? Listener { get; set; }

    public PlayerHandViewModel? Hand { get; private set; }

    /// <summary>Where tiles come from that were nowhere before; the hand's own middle without it.</summary>
    public Transform? SpawnPoint { get; set; }

    /// <param name="width">The room for the row; more tiles make all of them smaller.</param>
    /// <param name="cell">Half a tile's width, where the row has room: 58 for the player's own hand.</param>
    public static PlayerHandView Build(SceneObject parent, DiceViewPoolManager pool, float width, float cell)
    {
        var root = new SceneObject("Hand", parent);
        root.Transform.Center(width, 4 * cell);
        var content = new SceneObject("Content", root);
        content.Transform.Center(0, 0);
        return root.Add<PlayerHandView>(hand =>
        {
            (hand._diceViewPoolManager, hand._content) = (pool, content);
            (hand._width, hand._maxScale) = (width, cell / DiceView.CellSize);
            content.Transform.LocalScale = new(hand._maxScale, hand._maxScale, 1);
        });
    }

    public void SetPlayerHand(PlayerHandViewModel hand)
    {
        Hand = hand;
        // Unless Invalidate returns true, the tiles keep their places and the row its scale.
        if (_playerDices.Invalidate(hand.PlayerDices))
            LayOut();
    }

    public void Clear()
    {
        _playerDices.Clear();
        Hand = null;
    }

    private PlayerDiceView CreatePlayerDiceView(PlayerDiceViewModel dice)
    {
        var view = PlayerDiceView.Build(_content);
        // Based on the largest scale, not the current one, so a tile from a crowded, shrunken row
        // still grows to full size in the hand, plus 8%.
        view.HeldScale = _maxScale * Growth;
        // The tile is held before SetDice runs, because SetDice skips the faces while there is no
        // content.
        view.Hold(_diceViewPoolManager.TakeDiceView(dice.Dice.SideA, dice.Dice.SideB, SpawnPoint ?? _content.Transform));
        view.SetDice(dice);
        view.OnTouchListener = _ => Listener?.OnSelectedDiceChanged(view, true);
        // Reports false when a drag begins and true once it has led far enough, so the selection
        // follows the tile back and forth across the threshold.
        view.OnDragThresholdChangedListener = (_, passed) => Listener?.OnSelectedDiceChanged(view, passed);
        view.OnDragListener = (_, position, passed) => Listener?.OnDiceDrag(this, view, position, passed);
        // A tap plays the tile as a drop does. A short drag that counts as a tap also arrives
        // here, with isDropped false below, so the listener is called once.
        view.OnClickListener = _ => Listener?.OnDropDice(this, view);
        view.OnDragEndListener = (_, isDropped) =>
        {
            if (isDropped)
                Listener?.OnDropDice(this, view);
        };
        return view;
    }

    private void OnRemovePlayerDiceView(PlayerDiceViewModel dice, PlayerDiceView view)
    {
        // The pool gets the view while it still exists; destroying comes second.
        _diceViewPoolManager.KeepDiceView(view);
        view.Object.Destroy();
    }

    /// <summary>The tiles set out one after another, the outer ones first.</summary>
    private void LayOut()
    {
        var count = _playerDices.Count;
        // Spacing lies at both ends and between neighbours. Two tiles need 2 * 24 + 2 widths + 24,
        // and an empty hand still gives 48, so the division below never meets zero.
        var rowWidth = 2 * Spacing + count * DiceView.Width + Math.Max(count - 1, 0) * Spacing;
        for (var i = 0; i < count; i++)
        {
            var view = _playerDices[i]!;
            // Centres the row on 0: a single tile gets x = 0, two get minus and plus (half a width
            // + 12).
            var x = Spacing + DiceView.Width / 2 - rowWidth / 2 + i * (Spacing + DiceView.Width);
            view.Object.SetSiblingIndex(i);
            view.EditTransform(place => place.AnchoredPosition = new(x, 0));
            var share = (i + 1f) / count;
            // The value is largest in the middle of the row and 0 for the last tile. With four
            // tiles the shares 0.25, 0.5, 0.75 and 1 give about 0.12, 0.17, 0.12 and 0 seconds.
            view.ResetContent(AnimationDuration * 2 * share * (1 - share));
        }

        // A row twice as wide as the room gets scale 0.5, unless the largest scale is smaller
        // still. Few tiles never grow past that largest scale.
        Resize(Math.Clamp(_width / rowWidth, 0, _maxScale));
    }

    private void Resize(float scale)
    {
        // The running resize is stopped first, so two routines never write the scale at once; the
        // new one goes on from wherever the old one stood.
        StopContinuesAction(_resizeRoutine);
        var (from, to) = (_content.Transform.LocalScale, new Vector3(scale, scale, 1));
        if (from != to)
            _resizeRoutine = StartContinuesAction(AnimationDuration, 0, progress => _content.Transform.LocalScale = Vector3.Lerp(from, to, progress));
    }
}
