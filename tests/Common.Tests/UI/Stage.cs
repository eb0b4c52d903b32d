/*
 * Hosts a one-scene application for UI tests, noting sounds and log messages instead of playing or
 * printing them. The constructor subscribes to the log, creates the host, installs the
 * application, then registers a scene and opens it. The scene's callback makes Root, runs the
 * test's build action on it and adds the Screen controller last. Tests then drive frames and input
 * through Host. Sounds is static and so shared by stages that are alive together; Dispose empties
 * it.
 */
using System.Reflection;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.DI;
using Kestrova.Core;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

/// <summary>A running application whose sounds are only noted, and a window with what a test builds.</summary>
internal sealed class Stage : IDisposable
{
    private static int s_scenes;

    private readonly List<(LogLevel Level, string Message)> _log = [];

    public Stage(Action<SceneObject>? build = null, int width = 540, int height = 960)
    {
        EngineLog.Written += Note;
        Host = new HeadlessHost(width, height);
        KSApplication.Initialize<Application>();
        // The counter gives stages different scene names (Stage0, then Stage1), because scenes are
        // registered by name in the static SceneLoader.
        var name = $"Stage{s_scenes++}";
        SceneLoader.Register(name, scene =>
        {
            Root = new SceneObject("Root", scene);
            build?.Invoke(Root);
            Root.Add<Screen>();
        });
        Host.Open(name);
    }

    public HeadlessHost Host { get; }

    public SceneObject Root { get; private set; } = null!;

    public static List<string> Sounds { get; } = [];

    /// <summary>
    /// Evaluated anew on each enumeration, so a test can poll it while the host runs and see
    /// messages that came later.
    /// </summary>
    public IEnumerable<string> Warnings => _log.Where(static line => line.Level == LogLevel.Warning).Select(static line => line.Message);

    public IEnumerable<string> Errors => _log.Where(static line => line.Level == LogLevel.Error).Select(static line => line.Message);

    public void Dispose()
    {
        // The host goes first, so that sounds made while closing are still cleared and messages
        // logged while closing still reach Note.
        Host.Dispose();
        Sounds.Clear();
        EngineLog.Written -= Note;
    }

    private void Note(LogLevel level, string message)
    {
        lock (_log)
            _log.Add((level, message));
    }

    [SceneAttributes("Stage")]
    private sealed class Screen : SceneController
    {
        protected override void OnCreateScene()
        {
        }

        protected override void OnDestroyScene()
        {
        }
    }

    private sealed class Application : ICommonApplication
    {
        public ICommonRepositoriesFactory GetRepositoriesFactory() => DispatchProxy.Create<ICommonRepositoriesFactory, OnlySounds>();

        public ICommonPresentationMappersFactory GetPresentationMappersFactory() => throw new NotSupportedException();

        public ICommonFunctionsFactory GetFunctionsFactory() => throw new NotSupportedException();

        public ICommonActionsFactory GetActionsFactory() => throw new NotSupportedException();

        public ICommonInteractorsFactory GetInteractorsFactory() => throw new NotSupportedException();

        public void OnCreate()
        {
        }

        public void OnDestroy()
        {
        }

        public void OnResume()
        {
        }
    }

    /// <summary>Makes no repository but the one for sounds.</summary>
    private class OnlySounds : DispatchProxy, ICommonAudioRepository
    {
        public void PlayWinSfx() => Sounds.Add("win");

        public void PlayNavigationButtonClickSfx() => Sounds.Add("navigation");

        public void PlayAbstractButtonClickSfx() => Sounds.Add("click");

        public void PlayToggleButtonClickSfx() => Sounds.Add("toggle");

        /// <summary>
        /// Calls on the factory interface land here. A method returning the audio repository gets
        /// this same object, whose Play methods then run directly, without passing through Invoke;
        /// other methods throw with their name.
        /// </summary>
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod?.ReturnType == typeof(ICommonAudioRepository) ? this : throw new NotSupportedException(targetMethod?.Name);
    }
}
