namespace Kestrova.Platform.Cloud;

/// <summary>A dialog without a window: it gives the prepared answer, and cancels when there is none or when that was refused.</summary>
public sealed class AnsweringDialog : IIdentityDialog
{
    public Func<IdentityQuestion, IdentityAnswer?>? Answer { get; set; }

    public Task<IdentityAnswer?> Ask(IdentityQuestion question) => Task.FromResult(question.Refusal is null ? Answer?.Invoke(question) : null);
}
