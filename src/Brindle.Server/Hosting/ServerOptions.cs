using System.Globalization;
using System.Net;
using Kestrova.Common.Data.Cloud;

namespace Kestrova.Brindle.Server.Hosting;

/// <summary>How a server is started.</summary>
public sealed record ServerOptions
{
    public const string Usage = """
        --keep             goes on when nobody uses the server
        --port PORT        listens there, in place of any free port
        --listen ADDRESS   also serves other machines: 0.0.0.0 for all of them, in place of this one only
        """;

    public string Folder { get; init; } = ServerPlace.Folder;

    public IPAddress Listen { get; init; } = IPAddress.Loopback;

    /// <summary>0 takes any free one.</summary>
    public int Port { get; init; }

    /// <summary>How long nobody may use the server before it ends; none to go on for ever.</summary>
    public TimeSpan? Patience { get; init; } = TimeSpan.FromMinutes(10);

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <returns>None when the arguments make no sense.</returns>
    public static ServerOptions? Read(ReadOnlySpan<string> arguments) => arguments switch
    {
        [] => new(),
        ["--keep", .. var others] => Read(others) is { } options ? options with { Patience = null } : null,
        ["--port", var text, .. var others] when ushort.TryParse(text, CultureInfo.InvariantCulture, out var port) =>
            Read(others) is { } options ? options with { Port = port } : null,
        ["--listen", var text, .. var others] when IPAddress.TryParse(text, out var address) =>
            Read(others) is { } options ? options with { Listen = address } : null,
        _ => null,
    };
}
