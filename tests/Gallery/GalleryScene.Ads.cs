/*
 * Builds the gallery page from which the three kinds of house ad can be shown. One HouseAds object
 * is made with the page and kept alive by the buttons' click handlers, which share it. It is
 * initialized before the buttons exist, so no click can come earlier than that.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Platform.Ads;

namespace Kestrova.Gallery;

/// <summary>Our own ads, which lie over the gallery as they lie over the game.</summary>
public sealed partial class GalleryScene
{
    private static void Ads(SceneObject page)
    {
        var ads = new HouseAds
        {
            Texts = static () =>
            [
                new("Ad", "A quiet moment", "Five quiet minutes? Find a pair that makes ten."),
                new("Anzeige", "Die Tagesaufgabe wartet auf dich", "Der Pokal dieses Monats fehlt noch in deinem Regal. Hol ihn dir heute."),
                new("Реклама", "Побейте собственный рекорд", "Ваш рекорд всё ещё ждёт, когда его побьют. Не заставляйте его ждать."),
            ],
        };
        // The result is discarded, so building the page goes on without looking at it. The formats
        // named are the three the buttons use.
        _ = ads.Initialize("", [AdFormat.Interstitial, AdFormat.Rewarded, AdFormat.Banner]);
        var column = Kit.Scroll(page).Content.Object;
        Kit.PrimaryButton(column, "Between two games").OnClickListener = _ => ads.Show(AdFormat.Interstitial, "");
        Kit.PrimaryButton(column, "For a reward").OnClickListener = _ => ads.Show(AdFormat.Rewarded, "");
        Kit.SecondaryButton(column, "Banner").OnClickListener = _ =>
        {
            // The ads object itself remembers whether a banner is up, so the button works as a
            // switch without a flag of its own.
            if (ads.Banner is null)
                ads.Show(AdFormat.Banner, "");
            else
                ads.Hide(AdFormat.Banner);
        };
    }
}
