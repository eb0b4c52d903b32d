/*
 * Wraps the rest of the pipeline so that a failure reaches the client as a status and a
 * FirebaseResponse with the text "error". Refusals and bad requests keep their own status and
 * message, unreadable JSON becomes 400, and the remainder 500.
 */
using System.Text.Json;
using Kestrova.Core.Cloud;
using Kestrova.Engine;

namespace Kestrova.Brindle.Server.Calls;

/// <summary>Turns whatever goes wrong into an answer that a client can read.</summary>
internal static class Refusals
{
    public static async Task AnswerPolitely(HttpContext context, RequestDelegate next)
    {
        try
        {
            await next(context);
            // Covers an error status that was set without an exception or a body. Once a response
            // has started, its status can no longer be changed, so it is left alone.
            if (context.Response is { HasStarted: false, StatusCode: >= 400 and var status })
                await Answer(context, status, "There is no such function.");
        }
        catch (Refusal refusal)
        {
            await Answer(context, refusal.Status, refusal.Message);
        }
        catch (BadHttpRequestException exception)
        {
            await Answer(context, exception.StatusCode, exception.Message);
        }
        catch (JsonException)
        {
            await Answer(context, StatusCodes.Status400BadRequest, "The request can not be read.");
        }
        catch (Exception exception) when (!context.RequestAborted.IsCancellationRequested)
        {
            // The details go to the log only; the client gets a fixed text.
            EngineLog.Error(exception);
            await Answer(context, StatusCodes.Status500InternalServerError, "The server failed. Try again.");
        }
    }

    private static Task Answer(HttpContext context, int status, string message)
    {
        context.Response.StatusCode = status;
        return context.Response.WriteAsJsonAsync(new() { Response = "error", Message = message }, CloudJson.Default.FirebaseResponse);
    }
}
