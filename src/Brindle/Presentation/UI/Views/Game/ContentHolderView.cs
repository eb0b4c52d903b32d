using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A place for a tile. It can take one over from elsewhere, or move itself, while the tile stays where it is seen and then glides to rest.</summary>
public abstract class ContentHolderView : View
{
    private const float ResetSeconds = 0.33f;

    private Routine? _resetting;

    /// <summary>Carries the tile and whatever moves with it; at rest it lies in the middle, upright and at its own size.</summary>
    public Transform ContentHolder { get; set; } = null!;

    public DiceView? Content { get; private set; }

    /// <summary>The player has the tile in the hand; only its place is at rest.</summary>
    protected virtual bool IsHeld => false;

    /// <summary>Takes a tile, which stays where it is on the screen.</summary>
    public void Hold(DiceView content)
    {
        var pose = content.TakeTransfromSnapshot();
        Content = content;
        content.Object.SetParent(ContentHolder.Object);
        content.Object.SetSiblingIndex(0);
        content.Transform.Center(DiceView.Width, DiceView.Height);
        (content.Transform.LocalScale, content.Transform.LocalEulerAngles) = (new(1), default);
        ContentHolder.ApplyTransform(pose);
    }

    /// <summary>Lets go of the tile without moving it.</summary>
    public DiceView? Forget()
    {
        var content = Content;
        Content = null;
        return content;
    }

    /// <summary>Moves the place while its tile stays where it is seen.</summary>
    public void EditTransform(Action<Transform> edit)
    {
        var pose = ContentHolder.TakeTransfromSnapshot();
        edit(Transform);
        ContentHolder.ApplyTransform(pose);
    }

    /// <summary>Lets the tile glide to rest.</summary>
    public void ResetContent(float delay = 0)
    {
        StopContinuesAction(_resetting);
        var (position, scale, angle) = (ContentHolder.AnchoredPosition, ContentHolder.LocalScale, ContentHolder.LocalEulerAngles);
        var lift = IsHeld ? 0 : Content?.Lift ?? 0;
        if (position.Length() < 0.01f && (scale - new Vector3(1)).Length() < 0.0001f && angle == default && lift == 0)
            return;
        _resetting = StartContinuesAction(ResetSeconds, delay, progress =>
        {
            var left = 1 - Curve.EaseInOut.Evaluate(progress);
            ContentHolder.AnchoredPosition = position * left;
            ContentHolder.LocalScale = Vector3.Lerp(new(1), scale, left);
            ContentHolder.LocalEulerAngles = angle * left;
            if (lift > 0)
                Content?.Lift = lift * left;
        });
    }

    protected static Transform CreateHolder(SceneObject parent) =>
        new SceneObject("Holder", parent).Transform.Center(DiceView.Width, DiceView.Height);
}
