/*
 * Keeps one cell view per number of the board and animates the difference whenever a new board
 * arrives. Initialize must come first, as it creates the dictionary that pairs numbers with cells.
 * SetNumbers updates that dictionary, whose callbacks collect created and removed cells; the
 * removed ones sweep out column by column into a pool from which later cells are taken. Selection,
 * hints and crystals are kept in separate lists that RefreshCell consults, so a cell's look can be
 * rebuilt at any time. Layout derives from the viewport's width and the column count.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Extentions;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>
/// Shows the digits as cells in a scrolling grid and animates every change of them. It knows no rules:
/// it is given whole boards, and reports the cells that the player taps.
/// </summary>
public sealed partial class GameBoardManager : ZandleView
{
    /// <summary>
    /// Rows left above the target of a scroll, so that it does not end up right at the top edge.
    /// </summary>
    private const int ScrollRowOffset = 2;
    private const int EmptyRowsCount = 1;
    private const float MinScrollDuration = 0.1f;
    /// <summary>
    /// Delay per column: column 8 starts 0.4 seconds after column 0.
    /// </summary>
    private const float SweepDelay = 0.05f;

    private float _scrollDuration;
    private ScrollRectWithEvents _cellsHandler = null!;
    private GridBackgroundView _background = null!;
    private int _columnsCount;
    private int _minRowsCount;

    private ViewModelViewDictionary<GameBoardNumberViewModel, GameBoardCellView> _boardNumbers = null!;
    private Template<GameBoardCellView> _cellViewRef = null!;
    private readonly Queue<GameBoardCellView> _cellsPool = [];
    /// <summary>
    /// Filled by the dictionary's callbacks and emptied by SetNumbers, as is the list of removed
    /// cells.
    /// </summary>
    private readonly List<GameBoardCellView> _createdCells = [];
    private readonly List<GameBoardCellView> _removedCells = [];
    private readonly List<GameBoardNumberViewModel> _selectedNumbers = [];
    private readonly List<GameBoardNumberViewModel> _hintedNumbers = [];
    private readonly List<GameBoardJourneyCrystalViewModel> _journeyCrystals = [];
    private Routine? _smoothScroll;

    /// <summary>Receives every tap on a cell.</summary>
    public Action<GameBoardManager, GameBoardCellView>? OnCellClickListener { get; set; }

    /// <summary>
    /// Tells whether a tap on the cell can be taken back. Such a tap counts as soon as the finger touches the cell,
    /// any other once it is lifted there without having scrolled. Without this, every tap counts at once.
    /// </summary>
    public Func<GameBoardCellView, bool>? CanTakeBackClick { get; set; }

    /// <summary>Called when the last tap turns out to have begun a scroll.</summary>
    public Action? OnClickTakenBackListener { get; set; }

    public Rect ViewportRect => Viewport.Rect;

    public float CellSize => ViewportRect.Width / Math.Max(_columnsCount, 1);

    /// <summary>
    /// 20 cells in 9 columns take 3 rows; an empty board still has the minimum.
    /// </summary>
    public float RowsCount => Math.Max(_minRowsCount, MathF.Ceiling((float)CellsCount / Math.Max(_columnsCount, 1)));

    /// <summary>
    /// Layout can ask for this before Initialize has created the dictionary, hence the null check.
    /// </summary>
    private int CellsCount => _boardNumbers?.Count ?? 0;

    private Transform Viewport => _cellsHandler.Viewport!;

    private Transform Content => _cellsHandler.Content;

    /// <summary>Must come first.</summary>
    public void Initialize(Template<GameBoardCellView> cellViewRef)
    {
        _cellViewRef = cellViewRef;
        _boardNumbers = new(CreateCell, RefreshCell, (_, cell) => _removedCells.Add(cell));
    }

    public void SetColumnsCount(int count)
    {
        _background.SetLength(count);
        if (count == _columnsCount)
            return;
        _columnsCount = count;
        ResizeCells();
    }

    public void SetMinRowsCount(int count)
    {
        if (count == _minRowsCount)
            return;
        _minRowsCount = count;
        ResizeContainer();
    }

    /// <summary>Brings the cells in line with a new board. It ends once removed cells are gone; new ones may still be appearing.</summary>
    public IEnumerator SetNumbers(List<GameBoardNumberViewModel> numbers, bool withAudio)
    {
        // False means that nothing changed, so the routine ends without touching cells or layout.
        if (!_boardNumbers.Invalidate(numbers))
            yield break;
        // Copied and cleared before the first wait, so that another board arriving during the
        // animation collects its own cells.
        GameBoardCellView[] removed = [.. _removedCells];
        GameBoardCellView[] created = [.. _createdCells];
        _removedCells.Clear();
        _createdCells.Clear();
        yield return HandleBoardChanges(removed, created, withAudio);
    }

    public void SetSelectedNumbers(List<GameBoardNumberViewModel>? numbers) => Replace(_selectedNumbers, numbers);

    /// <summary>For cells that have let go of their selection by themselves: the next change of the board must not bring it back.</summary>
    public void ForgetSelectedNumbers() => _selectedNumbers.Clear();

    public void SetHintedNumbers(List<GameBoardNumberViewModel>? numbers) => Replace(_hintedNumbers, numbers);

    /// <summary>Cells show their crystal when they are next redrawn.</summary>
    public void SetBoardJourneyCrystals(List<GameBoardJourneyCrystalViewModel> crystals)
    {
        _journeyCrystals.Clear();
        _journeyCrystals.AddRange(crystals);
    }

    /// <summary>A flash that sweeps over all live digits from left to right.</summary>
    public IEnumerator PlayNumbersCopyAnimation()
    {
        HashSet<int> sounding = [];
        List<Routine> flashes = [];
        foreach (var number in _boardNumbers)
        {
            // Add is true only for the first cell of a column, so a column sounds once however
            // many digits flash in it.
            if (!number.IsDead && GetCellView(number) is { } cell)
                flashes.Add(StartRoutine(Flash(cell, sounding.Add(cell.Column))));
        }

        foreach (var flash in flashes)
            yield return flash;
    }

    /// <summary>Shakes the digits that stand in the way of a pair.</summary>
    public IEnumerator PlayNumbersObstrutionAnimation(List<GameBoardNumberViewModel> numbers)
    {
        // Numbers without a cell are dropped. The list starts all shakes together; the loop below
        // only waits for them.
        List<Routine> shakes = [.. numbers.Select(GetCellView).OfType<GameBoardCellView>().Select(static cell => cell.PlayObstructingAnimation())];
        foreach (var shake in shakes)
            yield return shake;
    }

    public void SmoothScrollTo(GameBoardNumberViewModel? number)
    {
        if (number is null)
        {
            Log.Warning("GameBoardManager.ScrollTo: number is null!");
            return;
        }

        StopSmoothScroll();
        if (_scrollDuration < MinScrollDuration)
        {
            _scrollDuration = MinScrollDuration;
            Log.Warning("GameBoardManager.SmoothScrollTo: _scrollDuration < MinScrollDuration!; Reset _scrollDuration to MinScrollDuration");
        }

        var hiddenRows = RowsCount - ViewportRect.Height / CellSize;
        // The position runs from 1 at the top to 0 at the bottom. With 20 rows and 10 visible, row
        // 7 gives 1 - 5/10 = 0.5, rows 0 to 2 give 1 and rows from 12 on give 0. A board shorter
        // than the viewport has negative hidden rows and is clamped to 1; exactly 0 would divide
        // by zero and is handled apart.
        var target = hiddenRows == 0 ? 1 : Math.Clamp(1 - Math.Max(0, number.Row - ScrollRowOffset) / hiddenRows, 0, 1);
        _smoothScroll = StartContinuesAction(ScrollTo(target));
    }

    public void StopSmoothScroll()
    {
        StopContinuesAction(_smoothScroll);
        _smoothScroll = null;
    }

    public GameBoardCellView? GetCellView(GameBoardNumberViewModel? number) => number is null ? null : _boardNumbers[number];

    public GameBoardCellView? FindCellView(int numberId) => GetCellView(_boardNumbers.Keys.Find(number => number.Id == numberId));

    protected override void OnUpdate()
    {
        InvalidateScrolling();
        InvalidateEdges();
    }

    protected override void OnRectChanged()
    {
        TrimToRows();
        // Needed on its own because ResizeCells returns early on an empty board, which still has a
        // height and a background.
        ResizeContainer();
        if (_columnsCount > 0 && CellsCount > 0)
            ResizeCells();
    }

    private GameBoardCellView CreateCell(GameBoardNumberViewModel number)
    {
        // A pooled view may have been destroyed meanwhile; it is then dropped and a new one is
        // made from the template.
        var cell = _cellsPool.TryDequeue(out var pooled) && !pooled.IsDestroyed ? pooled : _cellViewRef.Create(Content.Object);
        cell.SetActive(true);
        _createdCells.Add(cell);
        RefreshCell(number, cell);
        PlaceCell(number, cell);
        cell.OnClickListener = OnCellTouch;
        cell.OnReleaseListener = OnCellRelease;
        return cell;
    }

    private void RefreshCell(GameBoardNumberViewModel number, GameBoardCellView cell)
    {
        cell.SetId(number.Id);
        cell.SetPosition(number.Row, number.Column);
        cell.SetNumber(number.Number);
        // The order sets the precedence: a dead number never shows as selected or hinted, and a
        // selected one does not show its hint.
        if (number.IsDead)
            cell.SetDead(animate: true);
        else if (_selectedNumbers.Contains(number))
            cell.SetSelected(animate: true);
        else if (_hintedNumbers.Contains(number))
            cell.SetHinted(animate: true);
        else
            cell.SetDefault(animate: true);
        cell.SetJourneyCrystalImage(_journeyCrystals.Find(crystal => crystal.NumberId == number.Id)?.CrystalImagePath);
    }

    private void Replace(List<GameBoardNumberViewModel> highlighted, List<GameBoardNumberViewModel>? numbers)
    {
        // Numbers that lose the highlight need redrawing as well: going from A, B to B, C
        // refreshes all three. ToList is essential, since Union is lazy and the list is cleared
        // next.
        var changed = highlighted.Union(numbers ?? []).ToList();
        highlighted.Clear();
        highlighted.AddRange(numbers ?? []);
        if (CellsCount == 0)
        {
            Log.Info("GameBoardView.RefreshSelection: board is empty");
            return;
        }

        // The lists may be older than the board, and must not bring a cleared digit back to life.
        foreach (var number in _boardNumbers.Keys.Where(changed.Contains))
            RefreshCell(number, _boardNumbers[number]!);
    }

    private IEnumerator HandleBoardChanges(GameBoardCellView[] removed, GameBoardCellView[] created, bool withAudio)
    {
        // All exits start at once and are awaited below, while entrances are started and left to
        // run.
        List<Routine> leaving = [.. removed.Select(cell => StartRoutine(DestroyCell(cell)))];
        HashSet<int> sounding = [];
        foreach (var cell in created)
            StartRoutine(ShowCell(cell, withAudio && sounding.Add(cell.Column)));
        foreach (var cell in leaving)
            yield return cell;
        // Waits for the exits, so that this resize does not shrink the content under cells that
        // are still leaving.
        ResizeCells();
    }

    private IEnumerator DestroyCell(GameBoardCellView cell)
    {
        cell.SetDead(animate: true);
        if (cell.Column > 0)
            yield return new WaitSeconds(cell.Column * SweepDelay);
        yield return cell.PlayExitAnimation();
        cell.SetActive(false);
        // Pooled only after its exit and once inactive, so a cell is not reused while it still
        // animates; CreateCell activates it again.
        _cellsPool.Enqueue(cell);
    }

    private IEnumerator ShowCell(GameBoardCellView cell, bool sounds)
    {
        if (cell.Column > 0)
        {
            // Hidden until its column's turn, or it would stand there before its entrance.
            cell.SetActive(false);
            yield return new WaitSeconds(cell.Column * SweepDelay);
            cell.SetActive(true);
        }

        if (sounds)
            GetAudio()?.PlayBoardCopySfx();
        cell.PlayEnterAnimation();
    }

    private IEnumerator Flash(GameBoardCellView cell, bool sounds)
    {
        if (cell.Column > 0)
            yield return new WaitSeconds(cell.Column * SweepDelay);
        if (sounds)
            GetAudio()?.PlayBoardCopySfx();
        yield return cell.PlayCopyAnimation();
    }

    private IEnumerator ScrollTo(float target)
    {
        var start = _cellsHandler.VerticalPosition;
        for (var elapsed = 0f; ; elapsed += Clock.DeltaTime)
        {
            var progress = Math.Clamp(elapsed / _scrollDuration, 0, 1);
            // Written before the end is tested, so the last pass has progress 1 and lands on the
            // target.
            _cellsHandler.VerticalPosition = float.Lerp(start, target, progress.InterpolateAccelerateDeccelerate());
            if (Approximately.Equal(progress, 1))
                yield break;
            yield return null;
        }
    }

    private void ResizeCells()
    {
        if (CellsCount == 0)
        {
            Log.Info("GameBoardView.ResizeCells: board is empty");
            return;
        }

        ResizeContainer();
        foreach (var number in _boardNumbers)
            PlaceCell(number, _boardNumbers[number]!);
    }

    private void ResizeContainer()
    {
        // Three rows of 100 give a content height of 400, with one empty row at the end. The
        // background covers at least the viewport, so a short board has no bare area below it.
        var height = (RowsCount + EmptyRowsCount) * CellSize;
        Content.Height = height;
        _background.Transform.Height = Math.Max(height, ViewportRect.Height);
        // Whether the board can scroll depends on the height just set.
        InvalidateScrolling();
    }

    private void PlaceCell(GameBoardNumberViewModel number, GameBoardCellView cell)
    {
        var size = CellSize;
        // Rows grow downwards, so y is negative: with cells of 100, row 2 and column 3 lie at
        // (300, -200).
        cell.RectTransform.AnchoredPosition = new(size * number.Column, -size * number.Row);
        if (!Approximately.Equal(cell.RectTransform.Width, size))
            cell.RectTransform.Size = new Vector2(size);
    }
}
