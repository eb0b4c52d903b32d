/*
 * Offers a single text colour under the balance view's environment id, read afresh at each call.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="BalanceView"/>.</summary>
public sealed class BalanceViewStyle : Style
{
    public Color TextColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() => [new(EnvironmentPropertyId.BalanceViewTextColor, TextColor)];
}
