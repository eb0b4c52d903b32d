using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core;

/// <summary>Turns a statistic value into the form in which one store keeps it.</summary>
public interface IPropertyValueSerializer<out TResult>
{
    TResult Serialize(PropertyValue value);
}
