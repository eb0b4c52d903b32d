using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The columns that every ranking of players shares: place, picture, name and score, on a ground that can be tinted.</summary>
/// <param name="Background">Clear until it is given a colour.</param>
/// <param name="AvatarFrame">The ring around the picture.</param>
/// <param name="Line">Parts the row from the next one.</param>
public sealed record UserRow(
    Panel Background, TextLabel Position, ImageView Avatar, Panel AvatarFrame, TextLabel Name, TextLabel Score, SceneObject Line)
{
    public const float Height = 128;

    /// <summary>A row leaves this much of its card free at either side.</summary>
    public const float CardInset = 12;

    public const float Width = Kit.ContentWidth - 2 * CardInset;

    private const float AvatarSize = 96;
    private const float NameStart = 232;
    private const float ScoreWidth = 220;
    private const float EndMargin = 32;

    /// <summary>Fills an object with an empty row.</summary>
    public static UserRow Build(SceneObject item)
    {
        item.Transform.Center(Width, Height);
        var line = Kit.Surface(item, Palette.Line, 0, "Line").Object;
        line.Transform.Bottom(2, 0, NameStart, EndMargin);
        var background = Kit.Surface(item, Color.Clear, 32, "Background");
        background.Transform.Fill(0, 2, 0, 2);
        background.CatchesPointer = true;

        var position = Kit.Text(item, "", face: FontFace.Medium, color: Palette.MutedInk);
        position.Transform.Place(new(0, 0.5f), 92, 60, 8);
        var avatar = Kit.Avatar(item, AvatarSize);
        avatar.Transform.Place(new(0, 0.5f), AvatarSize, AvatarSize, 110);
        var frame = avatar.Object.Find("Frame")!.Get<Panel>()!;
        (frame.CatchesPointer, avatar.Image.CatchesPointer) = (false, false); // the whole row is tapped
        var name = Kit.Text(item, "", face: FontFace.Medium, align: HorizontalAlign.Left);
        name.Transform.Fill(NameStart, 14, EndMargin + ScoreWidth + 16, 14);
        (name.Wrap, name.LineSpacing) = (true, 1.1f);
        var score = Kit.Text(item, "", face: FontFace.Bold, align: HorizontalAlign.Right);
        score.Transform.Place(new(1, 0.5f), ScoreWidth, 60, -EndMargin);
        return new(background, position, avatar, frame, name, score, line);
    }
}
