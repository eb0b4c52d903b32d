using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>
/// A quiet line below the game: it fades in, keeps still, and fades out. It never takes a tap, so that none goes astray.
/// </summary>
public sealed class HouseBanner : Component
{
    /// <summary>How much of the window's lower edge it needs.</summary>
    internal const float Room = Height + Margin;

    private const float Height = 112;
    private const float Margin = 24;
    private const float Width = 1008;
    private const float FadeSeconds = 0.25f;

    /// <summary>Above the screens and below every dialog.</summary>
    private const int AboveScreens = 1;

    private CanvasGroup _group = null!;

    /// <summary>Whether it is going, or gone.</summary>
    public bool IsLeaving { get; private set; }

    internal static HouseBanner Open(HouseAdText text, HouseAdBrand brand)
    {
        var root = new SceneObject("House banner");
        root.KeepAcrossScenes();
        root.SetActive(false);
        root.Add<Canvas>(static canvas => canvas.SortOrder = AboveScreens);
        var banner = root.Add<HouseBanner>();
        banner._group = root.Add<CanvasGroup>(static group => (group.Alpha, group.CatchesPointer) = (0, false));
        Build(root, text, brand);
        root.SetActive(true);
        return banner;
    }

    internal void Leave() => (IsLeaving, Enabled) = (true, true);

    protected override void OnUpdate()
    {
        var step = Clock.UnscaledDeltaTime / FadeSeconds;
        _group.Alpha = Math.Clamp(_group.Alpha + (IsLeaving ? -step : step), 0, 1);
        if (IsLeaving && _group.Alpha == 0)
            Object.Destroy();
        else if (!IsLeaving && _group.Alpha == 1)
            Enabled = false; // there is nothing left to do but to stand there
    }

    protected override void OnDestroyed() => IsLeaving = true;

    private static void Build(SceneObject root, HouseAdText text, HouseAdBrand brand)
    {
        var strip = HouseAdLook.Surface(root, "Strip", 36, brand.BannerColors.Face).Object;
        strip.Transform.Place(new(0.5f, 0), Width, Height, 0, Margin);
        AddTile(strip, brand, brand.Pairs[0].First, 24);
        AddTile(strip, brand, brand.Pairs[0].Second, 92);

        var title = HouseAdLook.Label(strip, text.Title, FontFace.Medium, 32, brand.BannerColors.Ink);
        title.Transform.Top(42, 14, 180, 180);
        var message = HouseAdLook.Label(strip, text.Text, FontFace.Regular, 30, brand.BannerColors.MutedInk);
        message.Transform.Bottom(42, 14, 180, 32);
        (title.Align, message.Align, title.Wrap, message.Wrap) = (HorizontalAlign.Left, HorizontalAlign.Left, false, false);

        var label = HouseAdLook.Label(strip, text.Label, FontFace.Regular, 28, brand.BannerColors.MutedInk);
        label.Transform.Place(new(1, 1), 132, 42, -32, -14);
        (label.Align, label.Wrap) = (HorizontalAlign.Right, false);
    }

    private static void AddTile(SceneObject strip, HouseAdBrand brand, int number, float x)
    {
        var tile = HouseAdLook.Surface(strip, "Tile", 18, HouseAdLook.Green).Object;
        tile.Transform.Place(new(0, 0.5f), 64, 64, x);
        HouseAdLook.Number(tile, brand, number, 38, Color.White);
    }
}
