/*
 * Builds a small tree of scene objects: the stream, below it one object for each group, and below
 * each group one node per sound. Build attaches the stream and then calls AddSounds, which fills
 * the group fields that the play methods and GetAudioNodes rely on. A derived stream can reuse the
 * generic Build and add groups of its own in AddSounds.
 */
using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Audio;

/// <summary>Holds the sounds that every game has, each as a group of interchangeable ones.</summary>
public class CommonAudioStream : AudioStream, ICommonAudioStream
{
    /// <summary>
    /// Null until AddSounds has run. The four fields are private, so an override of AddSounds has
    /// to call the base, or the members here that use them will throw.
    /// </summary>
    private AudioTerminal _winSfx = null!;
    private AudioTerminal _navigationButtonClickSfx = null!;
    private AudioTerminal _abstractButtonClickSfx = null!;
    private AudioTerminal _toggleButtonClickSfx = null!;

    /// <summary>Builds the stream with its sounds under a parent.</summary>
    public static CommonAudioStream Build(SceneObject parent) => Build<CommonAudioStream>(parent);

    /// <summary>
    /// Muting and enabling reach just the nodes that GetAudioNodes lists, so a derived stream with
    /// more groups must add them there.
    /// </summary>
    public override void SetMuted(bool streamMuted) => GetAudioNodes().ForEach(node => node.SetMuted(streamMuted));

    public override void SetEnabled(bool streamEnabled) => GetAudioNodes().ForEach(node => node.SetEnabled(streamEnabled));

    public virtual void PlayWinSfx() => _winSfx.Play();

    public virtual void PlayNavigationButtonClickSfx() => _navigationButtonClickSfx.PlayOneShotRandom();

    public virtual void PlayAbstractButtonClickSfx() => _abstractButtonClickSfx.PlayOneShotRandom();

    public virtual void PlayToggleButtonClickSfx() => _toggleButtonClickSfx.PlayOneShotRandom();

    /// <summary>A new list of every sound.</summary>
    public virtual List<AudioNode> GetAudioNodes() =>
        [.. _winSfx, .. _toggleButtonClickSfx, .. _navigationButtonClickSfx, .. _abstractButtonClickSfx];

    protected static T Build<T>(SceneObject parent) where T : CommonAudioStream, new()
    {
        var stream = new SceneObject(typeof(T).Name, parent).Add<T>();
        // Runs once the stream is attached, since Group hangs its objects below the stream's own
        // object.
        stream.AddSounds();
        return stream;
    }

    protected virtual void AddSounds()
    {
        _winSfx = Group("Win", "WinChord", "WinMelody");
        _navigationButtonClickSfx = Group("Navigation click", "Navigate1", "Navigate2");
        _abstractButtonClickSfx = Group("Click", "Click1", "Click2");
        _toggleButtonClickSfx = Group("Toggle", "Toggle1", "Toggle2");
    }

    protected AudioTerminal Group(string name, params ReadOnlySpan<string> sounds)
    {
        var group = new SceneObject(name, Object).Add<AudioTerminal>();
        foreach (var sound in sounds)
        {
            // The same text names the scene object and looks up the clip.
            var node = new SceneObject(sound, group.Object).Add<AudioNode>();
            node.Source.Clip = Sounds.Get(sound);
            group.Nodes.Add(node);
        }

        return group;
    }
}
