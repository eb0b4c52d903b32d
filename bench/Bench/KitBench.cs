/*
 * Measures one scroll step of a recycled list and the life of a dialog, each with its drawing.
 * Open builds the list's scene, fills it through the Players adapter and checks that rows are
 * reused before anything is timed. Frame steps the host and draws, for both benchmarks. The list
 * stays open throughout, so a dialog's frame has the list in it too.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;
using SkiaSharp;

namespace Kestrova.Bench;

/// <summary>A list of 10,000 rows while it scrolls, and a dialog from nothing to its first frame.</summary>
[MemoryDiagnoser]
public class KitBench
{
    private const int Rows = 10_000;
    private const float RowsAFrame = 0.37f;

    private HeadlessHost _host = null!;
    private SKSurface _surface = null!;
    private ListView _list = null!;
    private float _offset;

    [GlobalSetup]
    public void Open()
    {
        _host = new HeadlessHost();
        _surface = SKSurface.Create(new SKImageInfo(Screen.PixelWidth, Screen.PixelHeight));
        SceneLoader.Register("List", scene => _list = Kit.List(new SceneObject("Root", scene), Kit.RowHeight));
        SceneLoader.Register("Dialog", BuildDialog);
        _host.Open("List");
        _list.SetAdapter(new Players());
        _host.Step();

        // Scrolls down by 500 rows; a list that follows its content must then have a holder for
        // row 505.
        _list.Content.AnchoredPosition = new Vector2(0, 500 * Kit.RowHeight);
        _host.Step();
        if (!_list.ViewHolders.Any(static row => row.AdapterPosition == 505))
            throw new InvalidOperationException("The list does not follow its content.");
        // Four rows more than fit are allowed. A list that kept more alive would not be recycling
        // them, and its times would say little about scrolling.
        var views = _list.Content.Object.Children.Count;
        var inSight = _list.Transform.Height / Kit.RowHeight;
        if (views > inSight + 4)
            throw new InvalidOperationException($"{views} rows live although {inSight:0} fit the screen.");
    }

    [GlobalCleanup]
    public void Close()
    {
        _surface.Dispose();
        _host.Dispose();
    }

    /// <summary>One frame of a steady scroll, in which every third frame brings a new row.</summary>
    [Benchmark]
    public void ScrollOneFrame()
    {
        // Starts again at the top after 9,980 of the 10,000 rows, about 27,000 frames, which
        // leaves the last 20 to fill the view.
        _offset = (_offset + Kit.RowHeight * RowsAFrame) % (Kit.RowHeight * (Rows - 20));
        _list.Content.AnchoredPosition = new Vector2(0, _offset);
        Frame();
    }

    /// <summary>Builds a dialog, brings it to life, lays it out, draws it over the list and closes it again.</summary>
    [Benchmark]
    public void OpenDialog()
    {
        var dialog = _host.Open("Dialog");
        Frame();
        SceneLoader.Unload(dialog);
        // Gives the engine a frame after the unloading, so that the closing is part of the
        // measured time.
        _host.Step();
    }

    private void Frame()
    {
        _host.Step();
        Renderer.Draw(_surface.Canvas, Screen.PixelWidth, Screen.PixelHeight);
    }

    private static void BuildDialog(Scene scene)
    {
        var root = new SceneObject("Dialog", scene);
        root.Add<Canvas>(canvas => canvas.SortOrder = 138);
        var card = Kit.DialogCard(Kit.Shade(root).Object);
        Kit.DialogTitle(card, "Are you sure?");
        Kit.DialogText(card, "Your current game will be lost if you start a new one.");
        Kit.PrimaryButton(card, "Start new game");
        Kit.TextButton(card, "Cancel");
        Kit.PopTransition(root, card);
    }

    private sealed class Players() : RecyclerViewAdapter<ViewHolder, string>(Enumerable.Range(0, Rows).Select(static row => $"Player {row % 100}"))
    {
        private static readonly Template<TextLabel> s_row = new(static parent =>
        {
            var row = new SceneObject("Row", parent);
            row.Add<Panel>();
            return row.Add<TextLabel>();
        });

        protected override ViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(s_row, parent));

        /// <summary>
        /// The cast holds because OnCreateViewHolder makes its views from s_row, whose template
        /// returns the label. A reused view may still show its former row, so the text is set at
        /// each binding.
        /// </summary>
        protected override void OnBindViewHolder(ViewHolder view, int index, string data) => ((TextLabel)view.View).Text = data;
    }
}
