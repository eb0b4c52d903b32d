namespace Kestrova.Nimbal.Core.Exceptions;

/// <summary>A game property was named that the configuration does not define.</summary>
public sealed class GamePropertyNotDefinedException(string gamePropertyId)
    : ArgumentException($"Game property '{gamePropertyId}' is not defined!");
