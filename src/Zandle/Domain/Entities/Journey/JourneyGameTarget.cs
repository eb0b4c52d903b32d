namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>What a journey level asks for, and the crystals that may still be placed on its board.</summary>
public sealed class JourneyGameTarget : ICloneable
{
    /// <summary>A target that asks for every crystal of the three pools.</summary>
    public JourneyGameTarget(
        JourneyGameType type,
        int targetScore,
        List<JourneyCrystal> easyCrystals,
        List<JourneyCrystal> hardCrystals,
        List<JourneyCrystal> additionalCrystals)
        : this(type, targetScore, Merge([easyCrystals, hardCrystals, additionalCrystals]), easyCrystals, hardCrystals, additionalCrystals)
    {
    }

    public JourneyGameTarget(
        JourneyGameType type,
        int targetScore,
        List<JourneyCrystal> targetCrystals,
        List<JourneyCrystal> easyCrystals,
        List<JourneyCrystal> hardCrystals,
        List<JourneyCrystal> additionalCrystals)
    {
        Type = type;
        TargetScore = targetScore;
        TargetCrystals = targetCrystals;
        EasyCrystals = easyCrystals;
        HardCrystals = hardCrystals;
        AdditionalCrystals = additionalCrystals;
    }

    public JourneyGameType Type { get; }

    public int TargetScore { get; }

    /// <summary>What must still be collected.</summary>
    public List<JourneyCrystal> TargetCrystals { get; }

    /// <summary>Crystals for digits that can be paired at the start.</summary>
    public List<JourneyCrystal> EasyCrystals { get; }

    /// <summary>Crystals for the other digits of the start.</summary>
    public List<JourneyCrystal> HardCrystals { get; }

    /// <summary>Crystals for digits that arrive later.</summary>
    public List<JourneyCrystal> AdditionalCrystals { get; }

    public bool IsScoreGame => Type == JourneyGameType.Score;

    public bool IsCrystalsGame => Type == JourneyGameType.Crystals;

    public int GetJourneyCrystalsCount() => TargetCrystals.Sum(crystal => crystal.Count);

    public JourneyGameTarget Clone() => new(
        Type,
        TargetScore,
        Copy(TargetCrystals),
        Copy(EasyCrystals),
        Copy(HardCrystals),
        Copy(AdditionalCrystals));

    object ICloneable.Clone() => Clone();

    private static List<JourneyCrystal> Copy(List<JourneyCrystal> crystals) => crystals.ConvertAll(crystal => crystal.Clone());

    private static List<JourneyCrystal> Merge(List<JourneyCrystal>[] pools)
    {
        List<JourneyCrystal> merged = [];
        foreach (var crystal in pools.SelectMany(pool => pool))
        {
            if (merged.Find(known => known.Id == crystal.Id) is { } known)
                known.Count += crystal.Count;
            else
                merged.Add(crystal.Clone());
        }

        return merged;
    }
}
