/*
 * Keeps a table from name to AudioClip, filled once when the class is initialised. Each entry goes
 * through Make, which joins a name, a length, a peak and a recipe: AudioClip receives a function
 * that lays the recipe's notes into a new SoundSketch and finishes it at that peak. Callers look
 * clips up by name, through Find when a sound may be absent and through Get when its absence is an
 * error.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>
/// Every sound effect, as a short recipe. They share one key with the music, so that nothing ever sounds wrong over it,
/// and stay low and short, so that they please after an hour.
/// </summary>
public static class Sounds
{
    /// <summary>
    /// Make takes the length in seconds and the peak. In a recipe, Play takes note, start and
    /// level, while Run takes start, step and level before its notes; a step of 0 strikes them
    /// together, as in NewRecord. Levels only weigh notes against each other, since Finish scales
    /// the loudest moment to the peak. Notes are cut at the clip's length, and its last 35 percent
    /// fades, which is 0.056 seconds for Click1. InRoom belongs after the notes, because it echoes
    /// only what is already laid down. Names must be unique: ToDictionary throws on a duplicate,
    /// and the class then fails to initialise.
    /// </summary>
    private static readonly Dictionary<string, AudioClip> s_clips = new AudioClip[]
    {
        Make("Click1", 0.16f, 0.3f, static sketch => sketch.Play(Instrument.Wood, 76).Play(Instrument.Mallet, 64, 0, 0.25f)),
        Make("Click2", 0.16f, 0.3f, static sketch => sketch.Play(Instrument.Wood, 74).Play(Instrument.Mallet, 62, 0, 0.25f)),
        Make("Navigate1", 0.26f, 0.28f, static sketch => sketch.Play(Instrument.Wood, 72, 0, 0.7f).Play(Instrument.Mallet, 67, 0.012f, 0.6f)),
        Make("Navigate2", 0.26f, 0.28f, static sketch => sketch.Play(Instrument.Wood, 72, 0, 0.7f).Play(Instrument.Mallet, 69, 0.012f, 0.6f)),
        Make("Toggle1", 0.2f, 0.28f, static sketch => sketch.Play(Instrument.Wood, 79, 0, 0.8f).Play(Instrument.Wood, 84, 0.045f)),
        Make("Toggle2", 0.2f, 0.28f, static sketch => sketch.Play(Instrument.Wood, 77, 0, 0.8f).Play(Instrument.Wood, 84, 0.045f)),
        Make("Cell1", 0.32f, 0.34f, static sketch => sketch.Play(Instrument.Mallet, 72)),
        Make("Cell2", 0.32f, 0.34f, static sketch => sketch.Play(Instrument.Mallet, 74)),
        Make("Cell3", 0.32f, 0.34f, static sketch => sketch.Play(Instrument.Mallet, 76)),
        Make("Copy1", 0.3f, 0.16f, static sketch => sketch.Play(Instrument.Glass, 84).Play(Instrument.Wood, 79, 0, 0.3f)),
        Make("Copy2", 0.3f, 0.16f, static sketch => sketch.Play(Instrument.Glass, 86).Play(Instrument.Wood, 79, 0, 0.3f)),
        Make("Copy3", 0.3f, 0.16f, static sketch => sketch.Play(Instrument.Glass, 88).Play(Instrument.Wood, 79, 0, 0.3f)),
        Make("Paste", 0.4f, 0.25f, static sketch => sketch.Run(Instrument.Mallet, 0, 0.06f, 1, 67, 72)),
        Make("Score", 0.6f, 0.34f, static sketch => sketch.Run(Instrument.Mallet, 0, 0.075f, 1, 72, 79).Play(Instrument.Glass, 84, 0.075f, 0.18f)),
        Make("RemoveRow", 0.9f, 0.34f, static sketch => sketch.Run(Instrument.Mallet, 0, 0.055f, 0.9f, 67, 72, 74, 79).Play(Instrument.Glass, 84, 0.2f, 0.25f).InRoom(0.3f)),
        Make("StageComplete", 2, 0.4f, static sketch => sketch
            .Run(Instrument.Mallet, 0, 0.1f, 0.9f, 60, 67, 72, 76, 79)
            .Run(Instrument.Glass, 0.4f, 0.09f, 0.35f, 84, 88)
            .InRoom(0.5f)),
        Make("NewRecord", 2.6f, 0.42f, static sketch => sketch
            .Run(Instrument.FeltPiano, 0, 0.14f, 0.6f, 65, 69, 72)
            .Run(Instrument.FeltPiano, 0.5f, 0, 0.45f, 60, 67, 72, 76)
            .Run(Instrument.Glass, 0.5f, 0.1f, 0.35f, 79, 84, 88, 91)
            .InRoom(0.6f)),
        Make("WinChord", 3.2f, 0.3f, static sketch => sketch.Run(Instrument.FeltPiano, 0, 0.02f, 0.7f, 48, 60, 64, 67, 74).InRoom(0.6f)),
        Make("WinMelody", 2.8f, 0.3f, static sketch => sketch
            .Run(Instrument.Mallet, 0, 0.13f, 1, 72, 76, 79, 84)
            .Run(Instrument.Glass, 0.52f, 0.16f, 0.4f, 88, 91)
            .InRoom(0.5f)),
        Make("Tile1", 0.2f, 0.34f, static sketch => sketch.Play(Instrument.Wood, 64).Play(Instrument.Wood, 71, 0.03f, 0.3f)),
        Make("Tile2", 0.2f, 0.34f, static sketch => sketch.Play(Instrument.Wood, 62).Play(Instrument.Wood, 71, 0.035f, 0.3f)),
        Make("Tile3", 0.2f, 0.34f, static sketch => sketch.Play(Instrument.Wood, 66).Play(Instrument.Wood, 72, 0.028f, 0.3f)),
        Make("DrawTile1", 0.24f, 0.2f, static sketch => sketch.Play(Instrument.Wood, 74, 0, 0.5f).Play(Instrument.Wood, 69, 0.05f, 0.7f).Play(Instrument.Mallet, 60, 0.05f, 0.2f)),
        Make("DrawTile2", 0.24f, 0.2f, static sketch => sketch.Play(Instrument.Wood, 72, 0, 0.5f).Play(Instrument.Wood, 67, 0.055f, 0.7f).Play(Instrument.Mallet, 60, 0.055f, 0.2f)),
        Make("TilePoints1", 0.7f, 0.26f, static sketch => sketch.Run(Instrument.Mallet, 0, 0.07f, 0.9f, 67, 72, 76).InRoom(0.25f)),
        Make("TilePoints2", 0.7f, 0.26f, static sketch => sketch.Run(Instrument.Mallet, 0, 0.07f, 0.9f, 69, 72, 79).InRoom(0.25f)),
        Make("SpinTicks", 3.2f, 0.16f, static sketch => sketch.SlowDown(Instrument.Wood, 74, firstStep: 0.045f, lastStep: 0.24f)),
        Make("Token1", 0.34f, 0.2f, static sketch => sketch.Play(Instrument.Wood, 79, 0, 0.5f).Play(Instrument.Glass, 84, 0, 0.5f)),
        Make("Token2", 0.34f, 0.2f, static sketch => sketch.Play(Instrument.Wood, 79, 0, 0.5f).Play(Instrument.Glass, 86, 0, 0.5f)),
        Make("Token3", 0.34f, 0.2f, static sketch => sketch.Play(Instrument.Wood, 79, 0, 0.5f).Play(Instrument.Glass, 88, 0, 0.5f)),
    }.ToDictionary(static clip => clip.Name);

    /// <summary>
    /// A view of the table's values rather than a copy; its content stays the same, since nothing
    /// is added after initialisation.
    /// </summary>
    public static IReadOnlyCollection<AudioClip> All => s_clips.Values;

    /// <summary>
    /// Names must match exactly, case included. An unknown name gives null, but a null name throws.
    /// </summary>
    public static AudioClip? Find(string name) => s_clips.GetValueOrDefault(name);

    /// <summary>A sound that must be there.</summary>
    public static AudioClip Get(string name) => Find(name) ?? throw new KeyNotFoundException($"There is no sound \"{name}\".");

    /// <summary>
    /// The same length goes to the clip and to the sketch, so the samples fill the clip exactly.
    /// Finish is called on what the recipe returns, which works as a chain because each SoundSketch
    /// step returns the sketch itself. Each call of the function starts from an empty sketch, so
    /// rendering twice would not lay the notes over themselves.
    /// </summary>
    private static AudioClip Make(string name, float seconds, float peak, Func<SoundSketch, SoundSketch> play) =>
        new(name, seconds, () => play(new(seconds)).Finish(peak));
}
