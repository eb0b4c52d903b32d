using System.Numerics;

namespace Kestrova.Engine;

/// <summary>A single line that the player types. A click gives it the keyboard; Tab and Enter hand that on to the next field.</summary>
public sealed class TextField : Component, IPointerClickHandler, IHoverHandler
{
    /// <summary>What editing keys are among typed text.</summary>
    internal const char Backspace = '\b';
    internal const char Tab = '\t';
    internal const char Enter = '\r';

    private const double BlinkSeconds = 1;

    private double _typedAt;

    /// <summary>Enter was pressed in a field that no other follows.</summary>
    public event Action? Submitted;

    public event Action? Edited;

    public TextLabel Label { get; set; } = null!;

    /// <summary>Stands where the next character will. It belongs to the label's object.</summary>
    public Graphic Caret { get; set; } = null!;

    /// <summary>Says what to type, while nothing is.</summary>
    public SceneObject? Hint { get; set; }

    public TextField? Next { get; set; }

    /// <summary>Shows dots for what is typed.</summary>
    public bool IsSecret { get; set; }

    public int MaxLength { get; set; } = 60;

    public bool HasFocus => Input.Typing == this;

    public string Text
    {
        get;
        set
        {
            field = value;
            Show();
            Edited?.Invoke();
        }
    } = "";

    public void Focus()
    {
        Input.Typing = this;
        _typedAt = Clock.RealTime;
    }

    public void OnPointerClick(PointerEvent pointer) => Focus();

    public PointerShape PointerShapeAt(Vector2 position) => PointerShape.Text;

    internal void Receive(string typed)
    {
        _typedAt = Clock.RealTime;
        for (var i = 0; i < typed.Length; i++)
        {
            switch (typed[i])
            {
                case Backspace:
                    RemoveLast();
                    break;
                case Tab or Enter when Next is { IsActiveAndEnabled: true } next:
                    next.Focus();
                    next.Receive(typed[(i + 1)..]);
                    return;
                case Enter:
                    Submitted?.Invoke();
                    return;
                case var character when !char.IsControl(character) && Text.Length < MaxLength:
                    Text += character;
                    break;
            }
        }
    }

    protected override void OnEnabled() => Show();

    protected override void OnUpdate() => Caret.Enabled = HasFocus && (Clock.RealTime - _typedAt) % BlinkSeconds < BlinkSeconds / 2;

    protected override void OnDisabled()
    {
        if (HasFocus)
            Input.Typing = null;
    }

    /// <summary>A character outside the basic ones takes two places.</summary>
    private void RemoveLast()
    {
        if (Text.Length > 0)
            Text = Text[..^(Text.Length > 1 && char.IsSurrogatePair(Text, Text.Length - 2) ? 2 : 1)];
    }

    private void Show()
    {
        if (Label is null)
            return;
        Label.Text = IsSecret ? new string('•', Text.Length) : Text;
        Hint?.SetActive(Text.Length == 0);
        var end = Math.Min(Label.PreferredSize.X, Label.Transform.Size.X);
        Caret.Transform.AnchoredPosition = new Vector2(end + 2, 0);
    }
}
