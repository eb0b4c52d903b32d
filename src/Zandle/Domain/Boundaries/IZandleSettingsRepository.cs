using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's switches.</summary>
public interface IZandleSettingsRepository : ISettingsRepository
{
    /// <summary>On only when it is <see cref="OptionState.Enabled"/>.</summary>
    ISettingsProperty<OptionState> SandboxMode();
}
