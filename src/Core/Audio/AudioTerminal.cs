/*
 * Passes play, stop, mute, pitch and enable calls on to a list of AudioNode components, to all of
 * them in list order or, in the random variants, to a single one. Each node keeps its own delay,
 * so nodes started together may sound at different moments.
 */
using System.Collections;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>The sounds for one occasion: all together, or one at random so that it never tires.</summary>
public sealed class AudioTerminal : Component, IEnumerable<AudioNode>
{
    public List<AudioNode> Nodes { get; init; } = [];

    public IEnumerator<AudioNode> GetEnumerator() => Nodes.GetEnumerator();

    public void SetEnabled(bool nodeEnabled) => Nodes.ForEach(node => node.SetEnabled(nodeEnabled));

    public void Play() => Nodes.ForEach(static node => node.Play());

    public void PlayOneShot() => Nodes.ForEach(static node => node.PlayOneShot());

    /// <summary>
    /// When the pick yields no node, nothing plays.
    /// </summary>
    public void PlayRandom() => Nodes.GetRandomElement()?.Play();

    public void PlayOneShotRandom() => Nodes.GetRandomElement()?.PlayOneShot();

    public void Stop() => Nodes.ForEach(static node => node.Stop());

    public void SetMuted(bool mute) => Nodes.ForEach(node => node.SetMuted(mute));

    public void SetPitch(float pitch) => Nodes.ForEach(node => node.SetPitch(pitch));

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
