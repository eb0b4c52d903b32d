using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Illustrated pages in the active language, a new list on every call.</summary>
public interface IIllustrationsRepository
{
    List<Illustration> GetDailyChallengesInfo();
}
