/*
 * Shows one played tile together with its outline, spinner marks and pin. Build sets up the object
 * tree, SetBoardDice copies the model into it, and SetOrientation fits size, outline and pin to
 * the way the tile lies. The selection state decides both how the outline looks and whether the
 * tile can be tapped. The board calls OnInvalidateScale when it rescales, so that the pin can make
 * up for it. Taps on the tile and on its pin leave through the same OnClickListener.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A tile that was played, with what it says to the one that the player holds.</summary>
public sealed class BoardDiceView : ContentHolderView
{
    private const string Rivet = "Environment/Sprites/TileSpinner";
    private const float RivetSize = 56;
    private const float FrameWidth = 15;
    /// <summary>
    /// Measured upwards from the tile's middle. A standing tile reaches higher than a lying one, so
    /// its pin starts further up.
    /// </summary>
    private const float PinAboveHorizontal = 106;
    private const float PinAboveVertical = 204;

    private static readonly Color s_brass = Color.Hex("#E9A53A");

    private SceneObject _marks = null!;
    private Panel _outline = null!;
    private Panel _touched = null!;
    private Button _selfButton = null!;
    private SceneObject _rivet = null!;
    private SceneObject _spinnerContent = null!;
    private DicePinView _pin = null!;
    private AbstractAnimation _onScoreAnimation = null!;

    public BoardDiceViewModel BoardDice { get; private set; } = null!;

    /// <summary>
    /// One callback, not an event: setting it replaces the former one, and null means that taps do
    /// nothing.
    /// </summary>
    public Action<BoardDiceView>? OnClickListener { get; set; }

    public static BoardDiceView Build(SceneObject parent)
    {
        var root = new SceneObject("BoardDice", parent);
        root.Transform.Center(DiceView.Width, DiceView.Height);
        // An invisible area for taps. It lets the pointer through until SetSelectionState finds
        // that the tile may be chosen.
        var touched = root.Add<Panel>(static touched => (touched.Color, touched.CatchesPointer) = (Color.Clear, false));
        return root.Add<BoardDiceView>(view =>
        {
            view._touched = touched;
            view._selfButton = root.Add<Button>(static button => button.PressedScale = 1);
            view.ContentHolder = CreateHolder(root);
            // Marks and pins hang on the content holder in layers of their own, so that pins (2)
            // lie above marks (1), and both above the faces (0), whatever the order of the
            // objects.
            view._marks = Layer(view.ContentHolder.Object, "Marks", BoardLayers.Marks);
            view._outline = DiceFrame.Create(view._marks, FrameWidth);
            view._spinnerContent = CreateSpinnerLight(view._marks);
            view._rivet = CreateRivet(view._marks);
            view._pin = DicePinView.Build(Layer(view.ContentHolder.Object, "Pins", BoardLayers.Pins));
            // The curve swells the tile to 1.14 of its size at 0.14 and has it back at 1 by 0.4.
            view._onScoreAnimation = Motions.Scale(root, view.ContentHolder, 1, 1.14f, new Curve(new(0, 0), new(0.14f, 1), new(0.4f, 0)));
        });
    }

    /// <summary>
    /// Also used to refresh a tile that is already shown. The face is written only if a tile view
    /// is held, so Hold has to come before the first call.
    /// </summary>
    public void SetBoardDice(BoardDiceViewModel boardDice)
    {
        BoardDice = boardDice;
        if (Content is { } content)
        {
            content.SetDice(boardDice.Dice.SideA, boardDice.Dice.SideB);
            (content.Side, content.IsCastsGlobalShadow) = (DiceSide.Foreground, true);
        }

        SetSelectionState(boardDice.SelectionState);
        // Without a selection state the pin's state is None as well, so the score set earlier may
        // stay in it.
        if (boardDice.SelectionState != BoardDiceSelectionState.None)
            _pin.SetScore(boardDice.Score);
        _pin.SetScoringEnabled(boardDice.IsScoringHintVisible);
        // Hiding the pin leaves the outline and the tapping alone, as these follow the selection
        // state.
        _pin.SetState(boardDice.IsPinVisible ? GetPinState(boardDice.SelectionState) : DicePinView.PinState.None);
        _rivet.SetActive(boardDice.Dice.IsSpinner);
        // The light needs both flags, while the rivet above needs just the spinner.
        _spinnerContent.SetActive(boardDice is { Dice.IsSpinner: true, IsSpinnerVisible: true });
    }

    public void SetSelectionState(BoardDiceSelectionState state)
    {
        var isSelected = state == BoardDiceSelectionState.Selected;
        var fits = state != BoardDiceSelectionState.None;
        _outline.Object.SetActive(fits);
        // A null colour leaves the choice to the frame; only a rejected tile brings its own.
        DiceFrame.Paint(_outline, isSelected, state == BoardDiceSelectionState.Rejected ? DicePinView.Rejected : null);
        // The area and the button switch together: a tile with state None neither takes the
        // pointer nor answers to it.
        _touched.CatchesPointer = _selfButton.Interactable = fits;
    }

    /// <summary>
    /// The held tile gets the full orientation, since the reversed ones swap its halves. Size,
    /// outline and pin need no more than the axis.
    /// </summary>
    public void SetOrientation(DiceOrientation orientation)
    {
        var isHorizontal = orientation is DiceOrientation.Horizontal or DiceOrientation.HorizontalReversed;
        Content?.SetOrientation(orientation);
        // DiceView's width and height are those of a standing tile, so a lying one swaps them.
        Transform.Size = isHorizontal ? new(DiceView.Height, DiceView.Width) : new(DiceView.Width, DiceView.Height);
        DiceFrame.Fit(_outline, isHorizontal);
        _pin.Transform.AnchoredPosition = new(0, isHorizontal ? PinAboveHorizontal : PinAboveVertical);
    }

    /// <summary>Keeps the pin as large as ever, however small the board is.</summary>
    /// <param name="left">How far the pin may reach to the left.</param>
    public void OnInvalidateScale(float scale, float left, float right)
    {
        // Undoes the board's scale: at 0.5 the pin is drawn at 2 and so keeps its size. The lower
        // bound of 0.1 avoids a division by zero and stops the pin's own scale at 10.
        var pinScale = 1 / Math.Max(scale, 0.1f);
        _pin.Transform.LocalScale = new(pinScale, pinScale, 1);
        _pin.SetRoom(left, right);
    }

    public void PlayOnScoreAnimation() => _onScoreAnimation.Restart();

    protected override void OnStartView()
    {
        _selfButton.Clicked += OnSelfClick;
        _pin.OnClick += OnSelfClick;
    }

    private void OnSelfClick() => OnClickListener?.Invoke(this);

    private static DicePinView.PinState GetPinState(BoardDiceSelectionState state) => state switch
    {
        BoardDiceSelectionState.Question => DicePinView.PinState.Question,
        BoardDiceSelectionState.Rejected => DicePinView.PinState.Rejected,
        BoardDiceSelectionState.Selected => DicePinView.PinState.Selected,
        _ => DicePinView.PinState.None,
    };

    private static SceneObject Layer(SceneObject parent, string name, int order)
    {
        var layer = new SceneObject(name, parent);
        // Without an order of its own the layer would not be sorted by the number given here.
        layer.Add<Canvas>(canvas => (canvas.SortOrder, canvas.HasOwnOrder) = (order, true));
        return layer;
    }

    /// <summary>The tile that turns is held by brass.</summary>
    private static SceneObject CreateRivet(SceneObject parent)
    {
        var rivet = new SceneObject("Rivet", parent);
        rivet.Transform.Center(RivetSize, RivetSize);
        rivet.Add<Image>(static image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(Rivet), false));
        return rivet;
    }

    /// <summary>For those who want to find the spinner at a glance.</summary>
    private static SceneObject CreateSpinnerLight(SceneObject parent)
    {
        var light = Kit.Surface(parent, s_brass.WithAlpha(0.45f), name: "SpinnerLight");
        light.Transform.Center(1.7f * RivetSize, 1.7f * RivetSize);
        light.Shadow = new(s_brass, 0, RivetSize);
        return light.Object;
    }
}
