/*
 * Drives the pager of the gallery: arrow keys scroll it, and its listener passes the new index to
 * ShowPage, which keeps title and dots in step.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>Every view of the kit in every state, on pages that are turned by swipe, arrow keys or buttons.</summary>
public sealed partial class GalleryScene : Component
{
    public const string Name = "Gallery";

    /// <summary>The tag of buttons that are shown pressed.</summary>
    private const string Held = "held";

    private TextLabel _title = null!;
    private PageIndicatorsView _dots = null!;

    public static int FirstPage { get; set; }

    public ViewPager Pager { get; private set; } = null!;

    public static int PagesCount => s_pages.Length;

    public static void Register() => SceneLoader.Register(Name, Build);

    protected override void OnStarted()
    {
        Pager.OnActivePageChangedListener = page => ShowPage(page.ActivePageIndex);
        // A negative active index is shown as page 0, since s_pages has no such entry.
        ShowPage(Math.Max(Pager.ActivePageIndex, 0));
        Pager.ScrollTo(FirstPage);
        // The buttons get a press without a release, so they stay down.
        foreach (var held in Object.GetInChildren<AbstractButton>().Where(static button => button.ViewTag as string == Held))
            held.SelfButton!.OnPointerDown(new PointerEvent());
    }

    protected override void OnUpdate()
    {
        if (Input.WentDown(Key.Right))
            Turn(1);
        if (Input.WentDown(Key.Left))
            Turn(-1);
        if (Input.WentDown(Key.Escape))
            GameHost.Current?.Quit();
    }

    /// <summary>
    /// The clamp makes Right on the last page and Left on the first aim at the page that is already
    /// active.
    /// </summary>
    private void Turn(int pages) => Pager.SmoothScrollTo(Math.Clamp(Pager.ActivePageIndex + pages, 0, PagesCount - 1));

    private void ShowPage(int index)
    {
        _title.Text = s_pages[index].Title;
        _dots.ShowActivePageIndicator(index);
    }
}
