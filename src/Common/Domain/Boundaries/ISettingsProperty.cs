using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>A setting that outlives the run. What the player chose is never changed by a later default.</summary>
public interface ISettingsProperty<T> : IMutableProperty<SettingsValue<T>>;
