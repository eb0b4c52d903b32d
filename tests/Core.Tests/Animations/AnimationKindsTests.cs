/*
 * Plays animation components on scene objects inside a headless host and checks the values they
 * write at chosen moments. xUnit builds a new instance for each test, so the host and _object are
 * fresh, and the constructor gives the object the 100 by 100 size that the size check starts from.
 * A test adds a configured component, calls Play, lets time pass with Run and then reads the
 * target. An assertion right after Play, with no Run between, sees what Play itself wrote.
 */
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Animations;

public sealed class AnimationKindsTests : IDisposable
{
    /// <summary>Stands at 1.2 from its first moment until half a second has passed, and ends at 1.</summary>
    private static readonly Curve s_past = new(new Curve.Key(0, 1.2f), new Curve.Key(0.5f, 1.2f), new Curve.Key(1, 1));

    /// <summary>
    /// Field initialisers run in textual order, so the host exists before _object is made. Its
    /// height of 1920 is also the distance that the screen animation has to start below the centre.
    /// </summary>
    private readonly HeadlessHost _host = new(1080, 1920);
    private readonly SceneObject _object = new("Animated");

    public AnimationKindsTests() => _object.Transform.Center(100, 100);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_curve_may_carry_sizes_past_their_end_but_not_colours()
    {
        var image = _object.Add<Image>(it => it.Color = new(0.1f, 0.2f, 0.3f, 0.4f));
        var other = new SceneObject("Other").Add<Image>();
        var group = _object.Add<CanvasGroup>();
        Play<CanvasAlphaAnimation>(it => (it.Target, it.AnimationParams) = ([group], new() { EndAlpha = 0.5f }));
        Play<UIAlphaAnimator>(it => (it.Target, it.AnimationParams) = ([image], new() { EndAlpha = 0.9f }));
        // The colour animation gets an image of its own, because it and the alpha animator would
        // otherwise both write the colour of the same image.
        Play<UIColorAnimation>(it => (it.Target, it.AnimationParams) = ([other], new() { EndColor = new(0.5f, 0.5f, 0.5f) }));
        Play<ScaleAnimation>(it => (it.Target, it.AnimationParams) = (_object.Transform, new() { EndScale = new(2) }));
        Play<UISizeAnimation>(it => (it.Target, it.AnimationParams) = (_object.Transform, new() { EndSize = new(200) }));
        Play<RotationAnimation>(it => (it.Target, it.AnimationParams) = (_object.Transform, new() { EndRotation = new(0, 0, 720) }));
        Play<UITweenAnimation>(it => (it.Target, it.AnimationParams) = (_object.Transform, new() { EndPosition = new(10, 20), Constraints = new() { IgnoreX = true } }));

        _host.Run(0.2f);
        // At 0.2 s the curve gives 1.2. Unclamped, the group would stand at 1 + 1.2 * (0.5 - 1) =
        // 0.4 and the image at 0.4 + 1.2 * 0.5 = 1, so 0.5 and 0.9 show that progress is held at 1
        // for alpha and colour.
        Assert.Equal(0.5f, group.Alpha, 4);
        Assert.Equal(0.9f, image.Color.A, 4);
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f), other.Color);
        // Here the overshoot goes through: scale 1 + 1.2 * 1 = 2.2, size 100 + 1.2 * 100 = 220,
        // angle 1.2 * 720 = 864 and y 1.2 * 20 = 24, while the ignored x stays at 0.
        Assert.Equal(2.2f, _object.Transform.LocalScale.X, 4);
        Assert.Equal(220, _object.Transform.SizeDelta.X, 2);
        Assert.Equal(864, _object.Transform.LocalEulerAngles.Z, 2);
        Assert.Equal(new Vector2(0, 24), _object.Transform.AnchoredPosition);

        // Red is changed while the alpha animator is still running. It has to survive to the end,
        // which it does only if the animator writes nothing but alpha into the current colour.
        image.Color = new(0.8f, image.Color.G, image.Color.B, image.Color.A);
        _host.Run(1);
        Assert.Equal(new Color(0.8f, 0.2f, 0.3f, 0.9f), image.Color);
        Assert.Equal(new Vector3(2), _object.Transform.LocalScale);
        Assert.Equal(720, _object.Transform.LocalEulerAngles.Z);

        void Play<T>(Action<T> configure) where T : BaseAnimation, new()
        {
            var animation = _object.Add(configure);
            // Set after configure has run, so the overshooting curve holds whatever the caller
            // configured.
            animation.AnimationCurve = s_past;
            animation.Play();
        }
    }

    [Fact]
    public void An_image_is_filled_from_the_configured_start()
    {
        // The fill starts away from StartFill, so that reading 0.1 straight after Play proves that
        // Play applies the start before any frame has run.
        var image = _object.Add<Image>(static it => it.FillAmount = 0.8f);
        _object.Add<UIImageFillAnimation>(it =>
        {
            it.Target = [image];
            it.AnimationParams = new() { StartFill = 0.1f, EndFill = 0.6f, OverrideFillDirection = true };
        }).Play();
        Assert.Equal(0.1f, image.FillAmount);
        Assert.False(image.FillClockwise);
        _host.Run(1.2f);
        Assert.Equal(0.6f, image.FillAmount);
    }

    [Fact]
    public void A_move_follows_its_reference_and_leaves_ignored_axes_alone()
    {
        var goal = new SceneObject("Goal").Transform.Center(10, 10, 300, 400);
        var animation = _object.Add<TweenAnimation>(it =>
        {
            it.Target = _object.Transform;
            it.AnimationParams = new() { EndPositionTransform = goal, EndPosition = new(5, 5, 0), Constraints = new() { IgnoreY = true } };
        });
        animation.Play();
        _host.Run(0.5f);
        // The reference moves halfway through the run. The end is its current x plus EndPosition,
        // 100 + 5 = 105, so a goal read only once at Play would miss it; y is ignored and remains
        // 0.
        goal.AnchoredPosition = new(100, 100);
        _host.Run(1);
        Assert.Equal(new Vector3(105, 0, 0), _object.Transform.WorldPosition);
    }

    [Fact]
    public void A_dialog_slides_in_from_a_whole_screen_below_even_when_the_camera_has_moved()
    {
        var camera = new SceneObject("Camera").Add<UICamera>(static it => it.RenderCamera = new()).RenderCamera;
        var animation = _object.Add<UIScreenAnimation>(it => (it.Target, it.StartPosition, it.EndPosition) = (_object.Transform, UIPosition.Bottom, UIPosition.Center));
        // The second round repeats the first with the camera raised by 50 and the object left
        // where the first run ended. The start must be -1920 both times, so it depends on neither.
        for (var i = 0; i < 2; i++)
        {
            animation.Play();
            Assert.Equal(new Vector3(0, -1920, 0), _object.Transform.WorldPosition);
            _host.Run(1.2f);
            camera.Position = new(0, 50, 0);
        }

        // With x locked, even an end at the right edge leaves x at 0.
        animation.LockPosition = UILockPosition.PosX;
        animation.EndPosition = UIPosition.Right;
        animation.Play();
        _host.Run(1.2f);
        Assert.Equal(0, _object.Transform.WorldPosition.X);
    }

    [Fact]
    public void A_list_with_a_missing_entry_does_not_play()
    {
        var group = _object.Add<CanvasGroup>();
        // One null entry holds back the whole list: the valid group keeps its alpha of 1 as well.
        var animation = _object.Add<CanvasAlphaAnimation>(it => it.Target = [group, null!]);
        animation.Play();
        _host.Run(0.5f);
        Assert.Equal(1, group.Alpha);
        Assert.False(animation.IsPlaying);
    }
}
