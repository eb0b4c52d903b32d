using System.Buffers.Binary;
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Kestrova.Brindle.Server.Storage;

/// <summary>Reads the rows of a database file without SQLite, which gives up at the first page that makes no sense.</summary>
/// <remarks>
/// A table is a tree of pages, so one lost page would hide all below it. The file's map, which names the parent of every
/// page, finds them again; where the map is lost, the way down from the root does.
/// </remarks>
internal sealed class DamagedFile : IDisposable
{
    private const int PageSize = 4096;
    private const int SchemaRoot = 1;
    private const int FileHeader = 100;
    private const int DeepestTree = 20;

    private const int MapEntry = 5;
    private const int PagesOfAMap = PageSize / MapEntry;
    private const byte BelowAnother = 5;
    private const int NoParent = -1;
    private const int Unknown = 0;

    private const byte IndexInterior = 2;
    private const byte TableInterior = 5;
    private const byte IndexLeaf = 10;
    private const byte TableLeaf = 13;

    private static readonly UTF8Encoding s_strict = new(false, throwOnInvalidBytes: true);

    private readonly SafeFileHandle _file;
    private readonly Dictionary<int, byte[]> _newer = [];
    private readonly int[] _parents;
    private readonly bool _isHeaderSound;
    private readonly bool _hasMap;
    private int _pages;

    public DamagedFile(string path)
    {
        _file = File.OpenHandle(path, share: FileShare.ReadWrite);
        _pages = (int)(RandomAccess.GetLength(_file) / PageSize);
        if (File.Exists(path + "-wal"))
            ReadLog(File.ReadAllBytes(path + "-wal"));

        var first = Page(SchemaRoot);
        _isHeaderSound = first.AsSpan().StartsWith("SQLite format 3\0"u8);
        _hasMap = !_isHeaderSound || Number(first, 52) != 0;
        Version = _isHeaderSound ? Number(first, 60) : null;
        _parents = new int[_pages + 1];
        if (_hasMap)
            ReadMap();
    }

    /// <summary>The version of the tables; none where it is lost.</summary>
    public int? Version { get; }

    /// <summary>Where each table begins.</summary>
    /// <param name="usual">Where they begin in a new file. Files that have a map always keep to that.</param>
    public Dictionary<string, int> FindTables(Dictionary<string, int> usual)
    {
        Dictionary<string, int> found = [];
        var damage = Read(SchemaRoot, hasRowId: true, (_, row) =>
        {
            if (row is ["table", string name, _, long root, ..])
                found[name] = (int)root;
        });
        return _hasMap && (damage > 0 || !_isHeaderSound) ? usual : found;
    }

    /// <summary>Hands over each row of a table that can be read, with its number where the table has any.</summary>
    /// <returns>How many pages and rows can not be read.</returns>
    public int Read(int root, bool hasRowId, Action<long, object?[]> take)
    {
        var (pages, damage) = WalkDown(root, hasRowId);
        for (var page = 1; page <= _pages; page++)
        {
            if (IsBelow(page, root))
                pages.Add(page);
        }

        return damage + pages.Sum(page => ReadRows(page, hasRowId, take));
    }

    public void Dispose() => _file.Dispose();

    private static int Number(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadInt32BigEndian(bytes[at..]);

    private static int ShortNumber(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadUInt16BigEndian(bytes[at..]);

    /// <summary>Takes over what was stored in the log beside the file but had not yet reached the file.</summary>
    private void ReadLog(byte[] log)
    {
        const int header = 32;
        const int frameHeader = 24;
        Dictionary<int, byte[]> unfinished = [];
        for (var at = header; at + frameHeader + PageSize <= log.Length; at += frameHeader + PageSize)
        {
            var frame = log.AsSpan(at);
            if (!frame[8..16].SequenceEqual(log.AsSpan(16, 8)))
                break; // what follows is left over from an earlier use of the log

            unfinished[Number(frame, 0)] = frame.Slice(frameHeader, PageSize).ToArray();
            if (Number(frame, 4) is not (> 0 and var pages))
                continue;

            _pages = pages;
            foreach (var (number, page) in unfinished)
                _newer[number] = page;
            unfinished.Clear();
        }
    }

    private void ReadMap()
    {
        for (var map = 2; map <= _pages; map += PagesOfAMap + 1)
        {
            var entries = Page(map);
            var count = Math.Min(PagesOfAMap, _pages - map);
            var isSound = Enumerable.Range(0, count).All(entry => entries[entry * MapEntry] is > 0 and <= BelowAnother);
            for (var entry = 0; entry < count; entry++)
            {
                var parent = Number(entries, (entry * MapEntry) + 1);
                var hasParent = entries[entry * MapEntry] == BelowAnother && parent > 0 && parent <= _pages;
                _parents[map + 1 + entry] = hasParent ? parent : isSound ? NoParent : Unknown;
            }
        }
    }

    private bool IsBelow(int page, int root)
    {
        for (var level = 0; level < DeepestTree && page > 0 && page <= _pages; level++)
        {
            page = _parents[page];
            if (page == root)
                return true;
        }

        return false;
    }

    private (HashSet<int> Pages, int Damage) WalkDown(int root, bool hasRowId)
    {
        HashSet<int> seen = [];
        var damage = 0;
        Stack<(int Page, int Parent)> ahead = new([(root, NoParent)]);
        while (ahead.TryPop(out var step))
        {
            // A damaged parent may name any page.
            if (step.Page <= 0 || step.Page > _pages || (_parents[step.Page] != Unknown && _parents[step.Page] != step.Parent) || !seen.Add(step.Page))
            {
                damage++;
                continue;
            }

            foreach (var child in Children(step.Page, hasRowId ? TableInterior : IndexInterior))
                ahead.Push((child, step.Page));
        }

        return (seen, damage);
    }

    private List<int> Children(int number, byte kind)
    {
        var page = Page(number);
        var header = number == SchemaRoot ? FileHeader : 0;
        if (page[header] != kind)
            return [];

        List<int> children = [Number(page, header + 8)];
        foreach (var cell in Cells(page, header, header + 12))
            children.Add(cell <= PageSize - 4 ? Number(page, cell) : 0);
        return children;
    }

    /// <summary>Where the page's entries begin.</summary>
    private static IEnumerable<int> Cells(byte[] page, int header, int first) =>
        Enumerable.Range(0, Math.Min(ShortNumber(page, header + 3), (PageSize - first) / 2)).Select(index => ShortNumber(page, first + (2 * index)));

    private int ReadRows(int number, bool hasRowId, Action<long, object?[]> take)
    {
        var page = Page(number);
        var header = number == SchemaRoot ? FileHeader : 0;
        var kind = page[header];
        if (hasRowId ? kind is not (TableInterior or TableLeaf) : kind is not (IndexInterior or IndexLeaf))
            return 1;
        if (kind == TableInterior)
            return 0;

        var damage = 0;
        foreach (var cell in Cells(page, header, header + (kind == IndexInterior ? 12 : 8)))
        {
            try
            {
                var at = kind == IndexInterior ? cell + 4 : cell;
                var size = (int)ReadVariable(page, ref at);
                var id = hasRowId ? ReadVariable(page, ref at) : 0;
                take(id, ReadValues(Gather(page, at, size, hasRowId)));
            }
            catch (Exception exception) when (exception is ArgumentException or IndexOutOfRangeException or InvalidDataException or OverflowException)
            {
                damage++;
            }
        }

        return damage;
    }

    /// <summary>A long row begins in its page and goes on in a chain of others.</summary>
    private byte[] Gather(byte[] page, int at, int size, bool hasRowId)
    {
        if (size < 0 || size > (long)_pages * PageSize)
            throw new InvalidDataException();

        var most = hasRowId ? PageSize - 35 : ((PageSize - 12) * 64 / 255) - 23;
        var least = ((PageSize - 12) * 32 / 255) - 23;
        var even = least + ((size - least) % (PageSize - 4));
        var here = size <= most ? size : even <= most ? even : least;
        var row = new byte[size];
        page.AsSpan(at, here).CopyTo(row);
        for (var next = here < size ? Number(page, at + here) : 0; here < size;)
        {
            if (next <= 0 || next > _pages)
                throw new InvalidDataException();
            var further = Page(next);
            var length = Math.Min(size - here, PageSize - 4);
            further.AsSpan(4, length).CopyTo(row.AsSpan(here));
            (here, next) = (here + length, Number(further, 0));
        }

        return row;
    }

    private static object?[] ReadValues(byte[] row)
    {
        var at = 0;
        var value = (int)ReadVariable(row, ref at);
        var end = value;
        List<object?> values = [];
        while (at < end)
        {
            var kind = ReadVariable(row, ref at);
            var length = kind switch { < 0 or 10 or 11 => throw new InvalidDataException(), 0 or 8 or 9 => 0, <= 4 => (int)kind, 5 => 6, 6 or 7 => 8, _ => checked((int)((kind - 12) / 2)) };
            values.Add(ReadValue(kind, row.AsSpan(value, length)));
            value += length;
        }

        return values.Count > 0 && at == end && value == row.Length ? [.. values] : throw new InvalidDataException();
    }

    private static object? ReadValue(long kind, ReadOnlySpan<byte> bytes)
    {
        switch (kind)
        {
            case 0:
                return null;
            case 7:
                return BinaryPrimitives.ReadDoubleBigEndian(bytes);
            case 8 or 9:
                return kind - 8;
            case < 7:
                long number = (sbyte)bytes[0];
                foreach (var next in bytes[1..])
                    number = (number << 8) | next;
                return number;
            default:
                if (kind % 2 == 0)
                    return bytes.ToArray();
                return bytes.Contains((byte)0) ? throw new InvalidDataException() : s_strict.GetString(bytes); // a page of zeros is no text
        }
    }

    /// <summary>Seven bits a byte, for as long as the eighth is set; the ninth byte gives all eight.</summary>
    private static long ReadVariable(byte[] bytes, ref int at)
    {
        long value = 0;
        for (var count = 1; count < 9; count++)
        {
            var next = bytes[at++];
            value = (value << 7) | (next & 0x7FL);
            if (next < 0x80)
                return value;
        }

        return (value << 8) | bytes[at++];
    }

    /// <summary>Zeros where the disk itself can not read.</summary>
    private byte[] Page(int number)
    {
        if (_newer.TryGetValue(number, out var newer))
            return newer;

        var page = new byte[PageSize];
        try
        {
            RandomAccess.Read(_file, page, (number - 1L) * PageSize);
        }
        catch (IOException)
        {
            Array.Clear(page);
        }

        return page;
    }
}
