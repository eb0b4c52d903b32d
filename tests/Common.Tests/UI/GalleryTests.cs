/*
 * Opens the gallery at three window sizes, turns to each page in order, and fails on a logged
 * error or on a visible text that does not fit its label.
 */
using Kestrova.Engine;
using Kestrova.Gallery;

namespace Kestrova.Common.Tests.UI;

public class GalleryTests
{
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1200, 800)]
    [InlineData(400, 1000)]
    public void Every_page_opens_without_a_fault_and_no_text_is_cut_off(int width, int height)
    {
        List<string> faults = [];
        void Collect(LogLevel level, string message)
        {
            if (level == LogLevel.Error)
                faults.Add(message);
        }

        // Subscribed before the host exists, so errors during start-up count too; the `finally`
        // removes the handler, which the static event would otherwise keep.
        EngineLog.Written += Collect;
        try
        {
            using var host = new HeadlessHost(width, height);
            GalleryScene.Register();
            var gallery = host.Open(GalleryScene.Name).Find<GalleryScene>()!;
            for (var page = 0; page < GalleryScene.PagesCount; page++)
            {
                gallery.Pager.ScrollTo(page);
                host.Run(0.5f);
                // With this variable set, each page is also saved as a picture, numbered from 1:
                // the first one at 540 by 960 becomes `540x960-1.png`.
                if (Environment.GetEnvironmentVariable("GALLERY_PICTURES") is { } folder)
                    host.SavePicture($"{folder}/{width}x{height}-{page + 1}.png");
                Assert.Equal(page, gallery.Pager.ActivePageIndex);
            }

            var cutOff = gallery.Object.GetInChildren<TextLabel>().Where(static label => label.Object.IsActiveInHierarchy && !label.Fits);
            // Turned into strings so that a failure names the label and its text.
            Assert.Empty(cutOff.Select(static label => $"{label.Object}: {label.Text}"));
            Assert.Empty(faults);
        }
        finally
        {
            EngineLog.Written -= Collect;
        }
    }
}
