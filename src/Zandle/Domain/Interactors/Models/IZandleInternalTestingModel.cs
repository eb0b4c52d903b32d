namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The switches of the internal testing menu.</summary>
public interface IZandleInternalTestingModel
{
    bool IsEasyModeEnabled();

    /// <summary>Takes effect with the next game that is opened.</summary>
    void ToggleEasyMode();
}
