namespace Kestrova.Common.Domain.Functions;

/// <summary>The player opens the chat.</summary>
public interface IChatPanelOpenHandlerFunction
{
    void Execute();
}
