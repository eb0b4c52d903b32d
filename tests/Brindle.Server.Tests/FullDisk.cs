/*
 * Plays a full disk for a log writer: both overridden writes throw IOException, whatever they are
 * given.
 */
namespace Kestrova.Brindle.Server.Tests;

/// <summary>Takes nothing any more.</summary>
public sealed class FullDisk : MemoryStream
{
    public override void Write(byte[] buffer, int offset, int count) => throw new IOException("No space left on device");

    public override void Write(ReadOnlySpan<byte> buffer) => throw new IOException("No space left on device");
}
