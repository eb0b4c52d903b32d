/*
 * Follows one application object from Initialize through a scene unload and a resume to the
 * disposal of the host. Game reports its callbacks to s_heard, which is static because Initialize
 * creates the Game itself and the test can hand it nothing; the constructor empties it.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Tests;

public sealed class ApplicationTests
{
    private static readonly List<string> s_heard = [];

    public ApplicationTests() => s_heard.Clear();

    [Fact]
    public void The_application_lives_across_scenes_and_hears_of_resumes_and_its_end()
    {
        SceneLoader.Register("first", _ => { });
        using (var host = new HeadlessHost(100, 100))
        {
            var first = host.Open("first");
            Assert.Null(KSApplication.Instance);
            KSApplication.Initialize<Game>();
            var running = KSApplication.Instance;
            Assert.Equal("Application already initialized!", Assert.Throws<InvalidOperationException>(KSApplication.Initialize<Game>).Message);

            SceneLoader.Unload(first);
            host.Step().Step();
            Assert.Same(running, KSApplication.Instance);

            host.SetPaused(true).SetFocus(false).SetPaused(false);
        }

        // Read only after the using block, since disposing the host is what brings "ended" and
        // clears Instance.
        Assert.Equal(["created", "resumed", "ended"], s_heard);
        Assert.Null(KSApplication.Instance);
    }

    private sealed class Game : IApplication
    {
        /// <summary>
        /// Tells whether Instance was already set when OnCreate ran, which application code may
        /// rely on.
        /// </summary>
        public void OnCreate() => s_heard.Add(KSApplication.Instance == this ? "created" : "created too early");

        public void OnResume() => s_heard.Add("resumed");

        public void OnDestroy() => s_heard.Add("ended");
    }
}
