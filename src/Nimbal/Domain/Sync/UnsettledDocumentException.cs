namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>The cloud client still holds a write of this device: only after it can one tell what the cloud has.</summary>
public sealed class UnsettledDocumentException() : Exception("An earlier write is still on its way")
{
    internal static void ThrowIf(bool isDirty)
    {
        if (isDirty)
            throw new UnsettledDocumentException();
    }
}
