/*
 * Shows the baby's home as the tasks have left it and plays the scene for a task that was just
 * done. ShowStates sets all parts at once, without movement. UpadteHomeSparePart starts
 * PlaySparePart, which glides close, waits for a touch, changes the part, glides back and then
 * calls over. CurrentPlayTask is set for as long as a scene runs and keeps a second one from
 * starting; hiding the home clears it.
 */
namespace Nimbrook;

/// <summary>
/// The things in the baby's home. Each child of "babyHome" is a part, named as in the tasks of the nursery book, and each child of a part is a
/// state of it. The progress of the tasks says which states are seen.
/// </summary>
public sealed class BabyHomeKeeper : Component
{
    const string Show = "show", Hide = "hide", Lock = "lock", Unlock = "unlock", Clean = "clean", Animation = "animation";
    const float CloseUp = 1.7f, SecondsToGlide = 0.9f, SecondsOfChange = 1.2f, LongestFlight = 3, SecondsToLook = 1, SecondsToEnjoy = 2.5f;
    const float LowestTouch = -440;
    const float Wobble = 12;                            // degrees

    public Node babyHome = null!, inFront = null!;
    public Widget room = null!;
    public Component_RigelBabyAnimator BabyRigel = null!;
    public Component_RigelBabyClothes babyClothes = null!;

    /// <summary>
    /// By name of the part, then by name of the state.
    /// </summary>
    readonly Dictionary<string, Dictionary<string, Widget>> BabyHomeSpareParts = [];

    public BabyTask_TaskData? CurrentPlayTask { get; private set; }

    protected override void OnCreated()
    {
        // The names of the states must differ within a part, or ToDictionary throws. If a part is
        // in both places, the one in inFront is kept.
        foreach (var part in babyHome.Children.Concat(inFront.Children)) BabyHomeSpareParts[part.Name] = part.Children.ToDictionary(static state => state.Name, static state => state.GetOrAdd<Widget>());
    }

    public void ShowStates(Func<BabyTask_TaskData, bool> isDone)
    {
        // Alpha goes back to 1 because Change may have faded a look to 0. Parts that aren't in the
        // home are passed over.
        foreach (var (part, state) in StatesOf(BabyTaskSystem.taskDataDict.Values, isDone))
            foreach (var (name, look) in BabyHomeSpareParts.GetValueOrDefault(part) ?? []) (look.Node.IsOn, look.Alpha) = (IsSeen(name, state), 1);
    }

    /// <summary>The state after the last task of a part that was done, or before its first.</summary>
    public static Dictionary<string, string> StatesOf(IEnumerable<BabyTask_TaskData> tasks, Func<BabyTask_TaskData, bool> isDone)
    {
        var states = new Dictionary<string, string>();
        // Order decides here: a done task overwrites the state, while an open one only fills a
        // gap. With tasks hide to show and show to blue on one part, none done gives hide, the
        // first done gives show, and both done give blue.
        foreach (var task in tasks.Where(static task => task.prefabKey != "").OrderBy(static task => task.ChapterID).ThenBy(static task => task.TaskIndex))
            if (isDone(task)) states[task.prefabKey] = task.afterState;
            else states.TryAdd(task.prefabKey, task.beforeState);
        return states;
    }

    /// <summary>
    /// Show and lock let all children of the part be seen, hide and unlock none, in upper or lower
    /// case. Any other state shows just the child of exactly that name.
    /// </summary>
    public static bool IsSeen(string name, string state) => state.ToLowerInvariant() switch
    {
        Show or Lock => true,
        Hide or Unlock => false,
        _ => name == state,
    };

    /// <summary>False when there is nothing to show for it, or something is being shown.</summary>
    public bool UpadteHomeSparePart(BabyTask_TaskData task, Node touchPlace, Action over)
    {
        // A task with an animation needs no part, as it plays on the baby itself.
        if (CurrentPlayTask != null || task.afterState != Animation && !BabyHomeSpareParts.ContainsKey(task.prefabKey)) return false;

        CurrentPlayTask = task;
        Run(PlaySparePart(task, touchPlace, over));
        return true;
    }

    public void BabyTapped() => BabyRigel.OnRandomPlay();

    /// <summary>
    /// Puts the room back to its normal place and size, as a scene may have been cut off while
    /// close up. The callback of that scene isn't called from here.
    /// </summary>
    protected override void OnHidden()
    {
        CurrentPlayTask = null;
        Tween.Stop(Node);
        (Node.Position, Node.Scale) = (default, Vector3.One);
    }

    IEnumerator<Wait> PlaySparePart(BabyTask_TaskData task, Node touchPlace, Action over)
    {
        // UpadteHomeSparePart has made sure that the part is known, so it is in inFront if
        // babyHome doesn't have it.
        var place = task.afterState == Animation ? BabyRigel.Node : babyHome.Child(task.prefabKey).Alive() ?? inFront.Child(task.prefabKey)!;
        string words = LanguageManager.GetText(task.Key_Button);
        yield return Wait.Seconds(SecondsToGlide / 2);

        Tween.Scale(Node, new(CloseUp, CloseUp, 1), SecondsToGlide).With(Ease.InOutQuad);
        var at = CloseTo(place);
        // Where the thing will be once the room has glided: at x 100 it is drawn at 170, and with
        // the room moved by -170 it ends at 0, the middle. If the edge stops the room at -120, it
        // ends at 50.
        touchPlace.Position = place.Position * CloseUp + at;
        Tween.Move(Node, at, SecondsToGlide).With(Ease.InOutQuad);
        yield return Wait.Seconds(SecondsToGlide);

        // Without the prefab there is nothing to touch, and the scene goes on by itself.
        if (PrefabDB.Find(Consts.WorldUI_BabyTaskTouchPlay).Alive()?.Create(touchPlace).Get<Component_TouchOk>() is { } touch)
        {
            touch.Node.Name = nameof(Component_TouchOk);
            // Keeps the button from going too low. With touchPlace at -400 it may be at most 40
            // below it, so a button set at -100 moves up to -40.
            touch.Node.Position = new(0, MathF.Max(touch.Node.Position.Y, LowestTouch - touchPlace.Position.Y), 0);
            touch.SetButtonText(words);
            while (!touch.IsTouchOK()) yield return Wait.Frame;
            touch.Node.Destroy();
        }
        AudioPlayer.PlaySound("SFX_BabyTaskCircle");
        if (PrefabDB.Find("ParticleRoot_BabyTaskProject").Alive()?.Create(touchPlace) is { } circle)
        {
            var flight = circle.Get<Clips>();
            flight.Alive()?.Play("fly");
            // A missing clip means no wait, and a long one is cut off at LongestFlight.
            yield return Wait.Seconds(Math.Min(LongestFlight, flight.Alive()?.Seconds("fly") ?? 0));

            circle.Destroy();
        }
        PrefabDB.Find("ParticleRoot_BabyTaskSpawn").Alive()?.Create(touchPlace);
        AudioPlayer.PlaySound("SFX_MonsterCreated");
        // Change only starts the fades; the time it returns is how long they need.
        yield return Wait.Seconds(Change(task));

        WobbleLocks(task);
        if (task.afterState != Animation) BabyRigel.OnRandomPlay();
        yield return Wait.Seconds(SecondsToLook);

        Toast.ShowTip(LanguageManager.GetText("Nursery/Done").With(words), InfoTextColorID.Green, Toast.TextTypeID.Text);
        Tween.Scale(Node, Vector3.One, SecondsToGlide).With(Ease.InOutQuad);
        Tween.Move(Node, default, SecondsToGlide).With(Ease.InOutQuad);
        yield return Wait.Seconds(SecondsToGlide + SecondsToEnjoy);     // the book would cover it

        // Cleared before the callback, so that over can start the next scene.
        CurrentPlayTask = null;
        over();
    }

    /// <summary>Where the room goes so that a thing comes to the middle, as far as no edge of the room shows.</summary>
    Vector3 CloseTo(Node place)
    {
        var root = Node.Above<UiRoot>()!;
        var beyond = (room.Size * CloseUp - new Vector2(root.Width, root.Height)) / 2;
        // For a room 2000 wide on a screen of 1000, beyond is (3400 - 1000) / 2 = 1200. A thing at
        // x 900 would need -1530 and gets -1200, where the edge of the room meets that of the
        // screen.
        var at = Vector2.Clamp(Globals.Vec2(place.Position) * -CloseUp, -beyond, beyond);
        return new(at, 0);
    }

    /// <summary>The old look goes, the new one comes.</summary>
    float Change(BabyTask_TaskData task)
    {
        // For these tasks beforeState names the animation to play, not a look.
        if (task.afterState == Animation) return BabyRigel.PlayAnimation(task.beforeState);

        foreach (var (name, look) in BabyHomeSpareParts[task.prefabKey])
        {
            // After clean or unlock nothing comes, so whatever is seen of the part fades away.
            bool comes = task.afterState is not (Clean or Unlock) && IsSeen(name, task.afterState);
            if (!comes && !look.Node.IsOn) continue;

            // A look that was hidden starts from nothing; one already seen fades on from where it
            // is.
            if (!look.Node.IsOn) look.Alpha = 0;
            look.Node.IsOn = true;
            // This also ends the wobble of a padlock, which would otherwise go on without end.
            Tween.Stop(look.Node);
            var fade = Tween.Fade(look, comes ? 1 : 0, SecondsOfChange);
            if (comes) Tween.PunchScale(look.Node, new(0.16f, 0.16f, 0), SecondsOfChange);
            else fade.Then(() => look.Node.IsOn = false);
        }
        return SecondsOfChange;
    }

    /// <summary>What can be opened next can't wait.</summary>
    void WobbleLocks(BabyTask_TaskData task)
    {
        // Each id has to be a key of taskDataDict. Only tasks that end in unlock count, and only
        // if their part has a child named lock.
        foreach (string next in task.unlockTaskIDList)
            if (BabyTaskSystem.taskDataDict[next] is { afterState: Unlock } opens && BabyHomeSpareParts.GetValueOrDefault(opens.prefabKey)?.GetValueOrDefault(Lock) is { } padlock)
                Tween.Turn(padlock.Node, Wobble, 0.8f).With(Ease.InOutQuad, Repeat.PingPong);
    }
}
