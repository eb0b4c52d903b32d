/*
 * Builds the two kinds of tab strip, the bar along the lower edge and the header on top of pages,
 * with their tabs and the page dots. A strip is made first, and tabs are then added to its row,
 * which shares the width evenly. Each tab holds an idle and a selected group, built together with
 * only the idle one active, and its view receives both to switch between them. Menu and segment
 * tabs go through Tab, which calls a builder once per state.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    public const float TabBarHeight = 200;

    /// <summary>The bar along the lower edge that holds <see cref="MenuTab"/>s, as wide as the window.</summary>
    public static SceneObject TabBar(SceneObject parent)
    {
        var bar = Surface(parent, Palette.Card, 0, "TabBar");
        (bar.Shadow, bar.CatchesPointer) = (new(Palette.Shadow, -4, 24), true);
        bar.Transform.Bottom(TabBarHeight);
        // The bar spans the window, but the tabs stay in a centred column of the reference width.
        // This column is what the caller gets, so tabs belong in it and not in the bar.
        var tabs = Column(bar.Object, Screen.ReferenceWidth);
        tabs.Add<RowLayout>(row => row.Even = true);
        return tabs;
    }

    /// <summary>A tab of the bar: an icon over its name.</summary>
    public static MenuTabButton MenuTab(SceneObject parent, string icon, KitText text) =>
        Tab(parent, "MenuTab", 360, TabBarHeight, (state, selected) =>
        {
            var color = selected ? Palette.Primary : Palette.MutedInk;
            Icon(state, icon, 68, color).Transform.Center(68, 68, 0, 26);
            Text(state, text, FontSize.Caption, selected ? FontFace.Bold : FontFace.Medium, color).Transform.Center(320, 50, 0, -46);
        });

    /// <summary>A strip for tabs side by side on top of pages.</summary>
    public static TabsHeaderView TabsHeader(SceneObject parent)
    {
        var item = Item(parent, "TabsHeader", ContentWidth, 112);
        var strip = Surface(item, Palette.Track, name: "Strip");
        // TabButton and SegmentTab find this group by its name and do not check for null, so
        // rename it in all three places. With 8 left free on each side, 112 - 16 = 96 remains, the
        // height of a tab.
        var tabs = Group(item, "Tabs");
        tabs.Transform.Fill(8, 8, 8, 8);
        tabs.Add<RowLayout>(row => row.Even = true);
        return item.Add<TabsHeaderView>(view => view.Background = strip);
    }

    /// <summary>A tab on a <see cref="TabsHeader"/>, in the theme's colours.</summary>
    public static TabButtonView TabButton(TabsHeaderView header, KitText text)
    {
        var item = Item(header.Object.Find("Tabs")!, "TabButton", 300, 96);
        Surface(item, Color.Clear).CatchesPointer = true;
        var (idle, selected) = (Group(item, "Idle"), Group(item, "Selected", active: false));
        // Built before the text so that it lies behind it. The view needs the capsule and both
        // titles for the theme's colours, so this method builds its states itself instead of
        // calling Tab.
        var capsule = SegmentCapsule(selected);
        var (idleText, selectedText) = (SegmentText(idle, text, false), SegmentText(selected, text, true));
        return Tappable<TabButtonView>(item, item, view =>
        {
            (view.SelectedTab, view.NotSelectedTab, view.IndicatorSelected) = (selected, idle, capsule);
            (view.SelectedTitle, view.NotSelectedTitle) = (selectedText, idleText);
        });
    }

    /// <summary>A tab on a <see cref="TabsHeader"/> that switches a menu's pages.</summary>
    public static MenuTabButton SegmentTab(TabsHeaderView header, KitText text) =>
        Tab(header.Object.Find("Tabs")!, "SegmentTab", 300, 96, (state, selected) =>
        {
            if (selected)
                SegmentCapsule(state);
            SegmentText(state, text, selected);
        });

    /// <summary>A row of page dots.</summary>
    public static PageIndicatorsView PageDots(SceneObject parent)
    {
        var item = Item(parent, "PageDots", 400, 24);
        item.Add<RowLayout>(row => (row.Spacing, row.StretchAcross) = (18, false));
        return item.Add<PageIndicatorsView>(view => (view.Indicator, view.IndicatorsParent) = (s_pageDot, item));
    }

    /// <summary>
    /// The builder captures nothing and gets its parent as an argument, so one template serves all
    /// rows of dots. Both looks stay active here; the view gets them as its default and active
    /// indicators.
    /// </summary>
    private static readonly Template<IllustrationIndicatorView> s_pageDot = new(static parent =>
    {
        var item = Item(parent, "Dot", 22, 22);
        var idle = Surface(item, Palette.FaintInk, name: "Idle").Object;
        var lit = Surface(item, Palette.Primary, name: "Lit").Object;
        return item.Add<IllustrationIndicatorView>(view => (view.DefaultIndicator, view.ActiveIndicator) = (idle, lit));
    });

    /// <summary>
    /// Runs the builder twice, first for the idle group, then for the selected one, which is still
    /// inactive at that time. A builder should therefore add only to the group it is given and take
    /// its colours from the flag. The clear surface lies on the item itself, so taps arrive in
    /// either state.
    /// </summary>
    private static MenuTabButton Tab(SceneObject parent, string name, float width, float height, Action<SceneObject, bool> build)
    {
        var item = Item(parent, name, width, height);
        Surface(item, Color.Clear, 0).CatchesPointer = true;
        var (idle, selected) = (Group(item, "Idle"), Group(item, "Selected", active: false));
        build(idle, false);
        build(selected, true);
        return Tappable<MenuTabButton>(item, item, view => (view.DefaultState, view.ActiveState) = (idle, selected));
    }

    private static Panel SegmentCapsule(SceneObject parent)
    {
        var capsule = Surface(parent, Palette.Card, name: "Capsule");
        capsule.Shadow = new(Palette.Shadow, 4, 12);
        return capsule;
    }

    private static TextLabel SegmentText(SceneObject parent, KitText text, bool selected)
    {
        var label = Text(parent, text, FontSize.Body, FontFace.Medium, selected ? Palette.Primary : Palette.MutedInk);
        // Leaves 24 free at the left and right, so a long name shrinks before it reaches the
        // capsule's round ends.
        label.Transform.Fill(24, 0, 24);
        return label;
    }
}
