namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The places that get a reward, counted from 1, both ends included.</summary>
public readonly record struct RewardPlaceRange(int Start, int End)
{
    public bool IncludePosition(int position) => position >= Start && position <= End;
}
