namespace Nimbrook;

/// <summary>Sequences of moving, growing, turning and fading that lessons and celebrations share. They are content: the clips of one template.</summary>
static class GameActionManager
{
    const string Address = "GameActions";
    const int Track = 9;                                // over what the node plays anyway

    static Clips? actions;

    /// <summary>From how the node stands now.</summary>
    public static void Run(Node node, string action)
    {
        if (!actions)
        {
            var library = Assets.Get<Template>(Address)!.Create();
            library.OutlivesScenes = true;
            actions = library.Get<Clips>()!;
        }
        var clips = node.GetOrAdd<Clips>();
        clips.Learn(actions);
        if (!clips.Play(action, track: Track)) Log.Error($"there is no action {action}");
    }
}
