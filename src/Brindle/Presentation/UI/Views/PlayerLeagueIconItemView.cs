/*
 * Shows a league as an emblem with its name below, rays of light behind and two status marks at a
 * corner. Build creates both marks up front, and SetActive, SetCompleted and SetLocked choose
 * between them through the one private Mark method. The light is separate from that state:
 * SetLightVisible has to be called as well when the state changes.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A league of the ladder: its emblem and name, in light where the player is, and a mark where he was or has yet to go.</summary>
public sealed class PlayerLeagueIconItemView : View
{
    public const float Width = 420;
    public const float Height = 380;

    private const float IconSize = 268;
    private const float LightSize = 620;
    private const float MarkSize = 76;

    private SceneObject _sunlight = null!;
    private LeagueIconView _leagueIcon = null!;
    private TextLabel _leagueName = null!;
    private SceneObject _statusCompleted = null!;
    private SceneObject _statusLocked = null!;

    public static PlayerLeagueIconItemView Build(SceneObject parent)
    {
        var item = new SceneObject("PlayerLeagueIcon", parent);
        item.Transform.Center(Width, Height);
        var light = new SceneObject("Sunlight", item).Add<Image>(static image =>
            (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>("Images/Rays"), Palette.Primary.WithAlpha(0.16f), false));
        // Lifts the emblem so that its top meets the top of the box: (380 - 268) / 2 = 56 above
        // the middle, and 56 + 134 = 190 is half the height. The light shares this centre but is
        // 620 across, so it reaches well beyond the box.
        const float iconCenter = (Height - IconSize) / 2;
        light.Transform.Center(LightSize, LightSize, 0, iconCenter);
        var icon = LeagueIconView.Build(item, IconSize);
        icon.Transform.Center(IconSize, IconSize, 0, iconCenter);
        var name = Kit.Text(item, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        name.Transform.Bottom(80);
        return item.Add<PlayerLeagueIconItemView>(view =>
        {
            (view._sunlight, view._leagueIcon, view._leagueName) = (light.Object, icon, name);
            view._statusCompleted = Mark(Icons.Check, Palette.Done, Palette.OnColor);
            view._statusLocked = Mark(Icons.Lock, Palette.Card, Palette.MutedInk);
        });

        SceneObject Mark(string symbol, Color background, Color foreground)
        {
            var mark = Kit.Surface(item, background, name: "Status");
            (mark.BorderWidth, mark.BorderColor) = (5, Palette.Card);
            // Offsets scale with the emblem: 268 * 0.34 is about 91 to the right, and 56 - 268 *
            // 0.36 is about 40 below the middle of the box. Both marks get this same spot, which
            // works because Mark(bool, bool) shows at most one for the states offered here.
            mark.Transform.Center(MarkSize, MarkSize, IconSize * 0.34f, iconCenter - IconSize * 0.36f);
            Kit.Icon(mark.Object, symbol, MarkSize * 0.56f, foreground).Transform.Center(MarkSize * 0.56f, MarkSize * 0.56f);
            return mark.Object;
        }
    }

    public void SetLightVisible(bool visible) => _sunlight.SetActive(visible);

    public void SetTier(int tier) => _leagueIcon.SetTier(tier);

    public void SetImage(string path) => _leagueIcon.SetImage(path);

    public void SetLeagueName(string name) => _leagueName.Text = name;

    /// <summary>The player's own league needs no mark.</summary>
    public void SetActive() => Mark(isCompleted: false, isLocked: false);

    public void SetCompleted() => Mark(isCompleted: true, isLocked: false);

    public void SetLocked() => Mark(isCompleted: false, isLocked: true);

    /// <summary>
    /// Sets both marks and both colours on each call, so states can follow one another in any order
    /// with nothing left over from the last one. A locked league also fades its emblem to 0.45,
    /// while a completed one keeps it at full strength and mutes just the name.
    /// </summary>
    private void Mark(bool isCompleted, bool isLocked)
    {
        _statusCompleted.SetActive(isCompleted);
        _statusLocked.SetActive(isLocked);
        _leagueIcon.Color = Color.White.WithAlpha(isLocked ? 0.45f : 1);
        _leagueName.Color = isCompleted || isLocked ? Palette.MutedInk : Palette.Ink;
    }
}
