using System.Numerics;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>The token: it hangs above the pegs until it is dropped, and glints and clicks wherever it hits something.</summary>
public sealed class JackpotTokenView : View
{
    private const float GlintSeconds = 0.28f;
    private const float GlintSize = 150;
    private const float SideHeight = 5;

    /// <summary>A slower touch is a roll, and makes no sound.</summary>
    private const float QuietestHit = 60;

    /// <summary>After a pause the token goes on from where it was, rather than being at the end.</summary>
    private const float LongestFrame = 0.1f;

    private Image _light = null!;

    /// <summary>It alone turns: side and shadow always fall straight down.</summary>
    private Transform _face = null!;
    private TokenFall? _fall;
    private Routine? _glint;
    private float _time;

    /// <summary>Told once for each drop.</summary>
    public Action<int>? OnSlotEntered { get; set; }

    /// <summary>The parent is the board, whose middle is where its measures start.</summary>
    public static JackpotTokenView Build(SceneObject board)
    {
        var light = Kit.Drawing(board, "Images/Glow", GlintSize);
        light.Color = JackpotBoardView.Lamplight.WithAlpha(0);
        const float size = JackpotBoard.TokenRadius * 2;
        var token = new SceneObject("Token", board);
        token.Transform.Center(size, size);
        var side = Kit.Surface(token, Color.Hex("B4452A"), name: "Side");
        side.Transform.Fill(0, SideHeight, 0, -SideHeight);
        side.Shadow = new(Color.Black.WithAlpha(0.3f), 10, 16);
        var face = Kit.Drawing(token, "Brindle/Jackpot/Token", size);
        return token.Add<JackpotTokenView>(view => (view._light, view._face) = (light, face.Transform));
    }

    public void Freeze(Vector2 position)
    {
        _fall = null;
        Place(position, turn: 0);
    }

    public void Drop(TokenFall fall) => (_fall, _time) = (fall, 0);

    protected override void OnUpdate()
    {
        if (_fall is not { IsAtRest: false } fall)
            return;

        var slot = fall.Slot;
        var isHit = false;
        for (_time += Math.Min(Clock.DeltaTime, LongestFrame); _time >= TokenFall.StepSeconds; _time -= TokenFall.StepSeconds)
            isHit |= fall.Step() > QuietestHit;

        Place(fall.Position, fall.Turn);
        if (isHit)
            Glint();
        if (slot is null && fall.Slot is { } entered)
            OnSlotEntered?.Invoke(entered);
    }

    private void Place(Vector2 position, float turn)
    {
        Transform.AnchoredPosition = position;
        _face.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(turn));
    }

    private void Glint()
    {
        GetAudio<IBrindleAudioRepository>()?.PlayJackpotTokenSfx();
        StopContinuesAction(_glint);
        _light.Transform.AnchoredPosition = Transform.AnchoredPosition;
        _glint = StartContinuesAction(GlintSeconds, 0, progress =>
        {
            var scale = 0.6f + 0.4f * progress;
            _light.Transform.LocalScale = new(scale, scale, 1);
            _light.Color = JackpotBoardView.Lamplight.WithAlpha(0.7f * (1 - progress));
        });
    }
}
