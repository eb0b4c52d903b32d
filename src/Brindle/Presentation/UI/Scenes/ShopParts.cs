using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>What the shop has in common as a page and as a dialog.</summary>
internal static class ShopParts
{
    public const float OfferWidth = Kit.DialogWidth - 120;

    private const float OffersHeight = 2 * MiniGameShopCardView.Height + OffersSpacing;
    private const float OffersSpacing = 32;

    /// <summary>Opens the three cards. Afterwards there may be no more today.</summary>
    public static async void PlayCards(IBrindleNavigator navigator, Action afterwards)
    {
        if (await navigator.OpenAdMiniGameDialog() is not { } cards)
            return;

        await cards.Closed;
        afterwards();
    }

    /// <summary>Where a dialog's cards lie below each other.</summary>
    public static SceneObject Offers(SceneObject card)
    {
        var offers = new SceneObject("Offers", card);
        offers.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross) = (OffersSpacing, false));
        offers.Add<LayoutElement>(static element => element.PreferredSize = new(OfferWidth, -1));
        offers.SetActive(false);
        return offers;
    }

    /// <summary>As high as the cards, so that the dialog keeps its size when they arrive.</summary>
    public static SceneObject Loader(SceneObject card)
    {
        var loader = new SceneObject("Loader", card);
        loader.Add<LayoutElement>(static element => element.PreferredSize = new(OfferWidth, OffersHeight));
        Kit.Spinner(loader);
        loader.SetActive(false);
        return loader;
    }

    /// <summary>Says that the offers did not arrive, and tries again.</summary>
    public static (SceneObject Part, AbstractButton Retry) NotLoaded(SceneObject parent)
    {
        var part = new SceneObject("NotLoaded", parent);
        part.Transform.Center(OfferWidth, 620);
        part.Add<LayoutElement>(static element => element.PreferredSize = new(OfferWidth, 620));
        Kit.Stub(part, Icons.Offline, StringId.ShopNotLoadedText).Transform.Top(420);
        var retry = Kit.SecondaryButton(part, StringId.TryAgainButton);
        retry.Transform.Place(new(0.5f, 0), 560, 130, 0, 20);
        part.SetActive(false);
        return (part, retry);
    }
}
