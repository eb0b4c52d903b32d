using System.Runtime.InteropServices;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>
/// Places the crystals of a journey level on the board and collects them. The target's pools and counts are
/// changed in place: they say what may still be placed and what must still be collected.
/// </summary>
internal sealed class BoardCrystals(GameBoard board, KnownMoves knownMoves, Random random)
{
    private const int MaxStartCrystalsCount = 10;
    private const int TargetAdditionalCrystalsCount = 3;
    private const float CrystalsPercentageForAdditionalNumbers = 0.4f;

    /// <summary>The level's target; none outside the journey.</summary>
    public JourneyGameTarget? Target { get; private set; }

    /// <summary>The crystals on the board in the order placed; none outside a crystals level.</summary>
    public List<GameBoardJourneyCrystal>? OnBoard { get; private set; }

    public bool AreAllCollected => Target is { IsCrystalsGame: true } && Target.GetJourneyCrystalsCount() == 0;

    /// <summary>For whoever looks at the board later, when the game has gone on.</summary>
    public List<GameBoardJourneyCrystal>? CopyBoard() => OnBoard is null ? null : [.. OnBoard];

    public void Restore(JourneyGameTarget target, List<GameBoardJourneyCrystal>? crystals)
    {
        // The level's record may open another game.
        Target = target.Clone();
        OnBoard = target.IsCrystalsGame ? [.. crystals ?? []] : null;
    }

    /// <summary>Places up to ten crystals on a fresh board, the easy ones where a pair is at hand.</summary>
    public void PlaceStart()
    {
        if (OnBoard is null || Target is null)
            return;

        knownMoves.Search();
        var easy = Target.EasyCrystals.Sum(crystal => crystal.Count);
        var hard = Target.HardCrystals.Sum(crystal => crystal.Count);
        var easyShare = easy + hard == 0 ? 0 : (int)((float)easy / (easy + hard) * MaxStartCrystalsCount);

        var placed = CreateCrystals(easyShare, Target.EasyCrystals, GetNumbersIdForEasyCrystals());
        placed.AddRange(CreateCrystals(MaxStartCrystalsCount - placed.Count, Target.HardCrystals, GetNumbersIdForHardCrystals()));
        if (placed.Count == 0)
            placed = CreateCrystals(MaxStartCrystalsCount, Target.AdditionalCrystals, GetLiveIds());
        OnBoard.AddRange(placed);
    }

    /// <summary>Places a few crystals on cells that were just added.</summary>
    public void PlaceAdditional(List<int> numbersId)
    {
        if (OnBoard is null || Target is null)
            return;

        var share = (int)(numbersId.Count * CrystalsPercentageForAdditionalNumbers);
        var wanted = Math.Min(numbersId.Count, share > 2 ? TargetAdditionalCrystalsCount : Math.Max(share, 1));
        foreach (var pool in new[] { Target.AdditionalCrystals, Target.EasyCrystals, Target.HardCrystals })
        {
            var placed = CreateCrystals(wanted, pool, numbersId);
            wanted -= placed.Count;
            OnBoard.AddRange(placed);
        }
    }

    /// <summary>Collects what lies on the two cells of a move.</summary>
    public List<GameBoardJourneyCrystal> Collect(Pair<GameBoardNumber> numbers)
    {
        List<GameBoardJourneyCrystal> collected = [];
        CollectFrom(numbers.First, collected);
        CollectFrom(numbers.Second, collected);
        return collected;
    }

    private void CollectFrom(GameBoardNumber? number, List<GameBoardJourneyCrystal> collected)
    {
        if (number is null || OnBoard?.Find(crystal => crystal.NumberId == number.Id) is not { } crystal)
            return;

        collected.Add(crystal);
        OnBoard.Remove(crystal);
        if (Target?.TargetCrystals.Find(kind => kind.Id == crystal.Id) is { Count: > 0 } wanted)
            wanted.Count--;
    }

    /// <summary>Takes crystals out of a pool and puts them on some of the cells; both lists shrink accordingly.</summary>
    private List<GameBoardJourneyCrystal> CreateCrystals(int count, List<JourneyCrystal> crystals, List<int> numbersId)
    {
        random.Shuffle(CollectionsMarshal.AsSpan(numbersId));
        List<GameBoardJourneyCrystal> placed = [];
        for (var index = Math.Min(numbersId.Count, count) - 1; index >= 0 && crystals.Count > 0; index--)
        {
            var kind = crystals[random.Next(crystals.Count)];
            placed.Add(new(kind.Id, numbersId[index]));
            numbersId.RemoveAt(index);
            if (--kind.Count <= 0)
                crystals.Remove(kind);
        }

        return placed;
    }

    private List<int> GetNumbersIdForEasyCrystals()
    {
        List<int> ids = [];
        HashSet<int> taken = [];
        foreach (var move in knownMoves.Found)
        {
            var (first, second) = (move.Numbers.First!.Id, move.Numbers.Second!.Id);
            if (taken.Contains(first) || taken.Contains(second))
                continue;

            taken.Add(first);
            taken.Add(second);
            ids.AddRange([first, second]);
        }

        return ids;
    }

    private List<int> GetNumbersIdForHardCrystals()
    {
        var paired = knownMoves.Found.SelectMany(move => move.Numbers.ConvertAll(number => number.Id)).ToHashSet();
        return GetLiveIds().FindAll(id => !paired.Contains(id));
    }

    private List<int> GetLiveIds() => board.GetLiveNumbers().ConvertAll(number => number.Id);
}
