namespace Kestrova.Common.Domain.Functions;

/// <summary>The player is asked about personal ads.</summary>
public interface IAppodealConsentDialogOpenHandlerFunction
{
    void Execute();
}
