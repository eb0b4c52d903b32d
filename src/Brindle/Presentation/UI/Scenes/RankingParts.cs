using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>What the pages with rankings have in common.</summary>
internal static class RankingParts
{
    public const float HeaderHeight = 144;

    public const float TimeHeight = 56;

    public const float NoticeMargin = 24;

    /// <summary>How much of a list's end its notice covers.</summary>
    public const float NoticeRoom = NoticeHeight + 2 * NoticeMargin;

    /// <summary>Once the player has seen how a competition ended, the next one takes its place.</summary>
    public const float SecondsToSeeTheEnd = 10;

    /// <summary>Also from the first to the hundredth.</summary>
    private const float ScrollSeconds = 0.7f;
    private const float NoticeHeight = 96;
    private const float MistHeight = 40;
    private const float CaptionSize = 36;

    /// <summary>The way back on the left, help on the right.</summary>
    public static (AbstractButton Back, AbstractButton Info) Header(SceneObject column)
    {
        var header = new SceneObject("Header", column);
        header.Transform.Top(HeaderHeight);
        return (Kit.HeaderButton(header, Icons.Back, 0), Kit.HeaderButton(header, Icons.Info, 1));
    }

    /// <summary>The time that is left, and in its place what stands there once it is up.</summary>
    public static (SceneObject InProgress, SceneObject Completed, TimerView Timer) Time(SceneObject parent)
    {
        var inProgress = new SceneObject("TimeLeft", parent);
        var row = new SceneObject("Time", inProgress);
        Kit.FitWidth(row, TimeHeight, 100, Kit.ContentWidth, 0);
        row.Get<RowLayout>()!.Spacing = 12;
        Kit.Icon(row, Icons.Clock, 40, Palette.MutedInk);
        var time = Kit.Text(row, string.Empty, CaptionSize, color: Palette.MutedInk);
        var timer = row.Add<TimerView>(timer => (timer.Text, timer.EndString) = (time, StringId.LeaderboardCountingText));
        var completed = Kit.Text(parent, StringId.LeaderboardCountingText, CaptionSize, color: Palette.MutedInk);
        completed.Object.SetActive(false);
        return (inProgress, completed.Object, timer);
    }

    /// <summary>Invites over the end of a ranking to take part in it. The rows fade away above it.</summary>
    public static StubView Notice(SceneObject card, KitText text)
    {
        var notice = new SceneObject("NotParticipating", card);
        notice.Transform.Bottom(NoticeRoom + MistHeight);
        var content = new SceneObject("Content", notice);
        content.SetActive(false);
        var mist = Kit.Surface(content, Color.White, 0, "Mist");
        mist.Gradient = new(Palette.Card.WithAlpha(0), Palette.Card);
        mist.Transform.Top(MistHeight);
        // As round as the card below, and flush with the mist above.
        Kit.Surface(content, Palette.Card, Kit.CardRadius, "Ground").Transform.Fill(top: MistHeight);
        Kit.Surface(content, Palette.Card, 0, "Seam").Transform.Top(Kit.CardRadius, MistHeight);

        var face = Kit.Surface(content, Palette.RewardSoft, name: "Face");
        face.Transform.Bottom(NoticeHeight, NoticeMargin, NoticeMargin, NoticeMargin);
        var message = Kit.Text(face.Object, text, face: FontFace.Medium, color: Palette.RewardInk);
        message.Transform.Fill(40, 0, 40);
        var (enter, exit) = Kit.FadeTransition(content);
        return notice.Add<StubView>(view =>
            (view.Content, view.Message, view.EnterAnimation, view.ExitAnimation) = (content, message.Object.Get<LocalizedText>()!, enter, exit));
    }

    /// <remarks>Late news doesn't take the list out of the player's hands.</remarks>
    public static void ScrollTo(ListView list, int position, int itemsCount, bool smoothScroll)
    {
        if (list.WasScrolledByPlayer || position >= itemsCount)
            return;

        if (smoothScroll)
            list.SmoothScrollTo(position, ScrollSeconds);
        else
            list.ScrollTo(position);
    }
}
