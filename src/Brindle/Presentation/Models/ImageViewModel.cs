namespace Kestrova.Common.Presentation.Models;

/// <summary>A picture with a caption: a prize, a reward, what a message brings.</summary>
/// <param name="Text">An amount, written for reading, or a name.</param>
public sealed record ImageViewModel(string ImagePath, string Text);
