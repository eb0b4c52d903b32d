using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The crystals that a journey level asks for, the kind with most to collect first.</summary>
public sealed class JourneyTargetCrystalsView : View
{
    private const int KindsCount = 6;

    private List<JourneyTargetCrystalView> _journeyTargetCrystals = null!;
    private bool _initialized;

    /// <summary>One counter a kind, in the order of their ids from 1.</summary>
    public IReadOnlyList<JourneyTargetCrystalView> Crystals => _journeyTargetCrystals;

    /// <summary>A row in the middle of its parent.</summary>
    public static JourneyTargetCrystalsView Build(SceneObject parent)
    {
        var row = new SceneObject("TargetCrystals", parent);
        row.Add<RowLayout>(static layout => (layout.Spacing, layout.StretchAcross) = (10, false));
        List<JourneyTargetCrystalView> crystals =
        [
            .. Enumerable.Range(1, KindsCount).Select(id =>
                JourneyTargetCrystalView.Build(row, string.Create(CultureInfo.InvariantCulture, $"Journey/Crystals/{id}"))),
        ];
        return row.Add<JourneyTargetCrystalsView>(view => view._journeyTargetCrystals = crystals);
    }

    public void SetTarget(JourneyGameTargetViewModel target)
    {
        Object.SetActive(target.IsCrystalsGame);
        if (target.IsCrystalsGame)
            ShowCrystals(target.TargetCrystals ?? []);
        if (!_initialized && target.IsCrystalsGame)
            SortByCount(target.TargetCrystals ?? []);
        _initialized = true;
    }

    private void ShowCrystals(List<JourneyCrystalViewModel> crystals)
    {
        for (var i = 0; i < _journeyTargetCrystals.Count; i++)
        {
            var crystal = crystals.Find(crystal => crystal.CrystalId == i + 1);
            _journeyTargetCrystals[i].Object.SetActive(crystal is not null);
            if (crystal is null)
                continue;
            _journeyTargetCrystals[i].SetAmount(crystal.Count);
            _journeyTargetCrystals[i].SetCompleted(crystal.Count == 0);
        }
    }

    /// <summary>Only the first target decides the order; counters that changed places during play would confuse.</summary>
    private void SortByCount(List<JourneyCrystalViewModel> crystals)
    {
        crystals.Sort(static (a, b) => b.Count.CompareTo(a.Count));
        for (var i = 0; i < crystals.Count; i++)
        {
            if (crystals[i].CrystalId >= 1 && crystals[i].CrystalId <= _journeyTargetCrystals.Count)
                _journeyTargetCrystals[crystals[i].CrystalId - 1].Object.SetSiblingIndex(i);
        }
    }
}
