/*
 * Leads a component from its first waking to its end. Node calls Wake and FallAsleep when it is
 * shown or hidden, and IsOn does the same for the component alone. Flags are set before the call
 * they stand for, so that a callback which switches, hides or destroys things can come back in
 * here without anything being told twice. Paused, focus and seen have their own methods; the rest
 * goes through Tell, which calls only what is overridden.
 */
namespace Nimbrook.Engine;

/// <summary>When a component is told what.</summary>
public abstract partial class Component
{
    bool isOn = true, isCreated, isAwake, isStarted, isSeen, toldDestroyed;
    List<Routine>? routines;

    /// <summary>Its place in each list of the frame, -1 where it stands in none.</summary>
    internal int FramePlace = -1, LateFramePlace = -1, StepPlace = -1, StartPlace = -1, SeenPlace = -1;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;

            isOn = value;
            if (value) Wake();
            else FallAsleep(withNode: false);
        }
    }

    /// <summary>It and its node are shown, and it has been told so.</summary>
    internal bool IsAwake => isAwake;

    internal void Wake()
    {
        if (!CanWake) return;

        if (!isCreated)
        {
            isCreated = true;
            Tell(Callback.Created);
            // OnCreated may have hidden or destroyed the node.
            if (!CanWake) return;
        }
        // One that is switched off is still told Created, as isOn counts only from here. OnCreated
        // may also have woken it already, by switching it off and on.
        if (!isOn || isAwake || Destruction.Awaits(this)) return;

        isAwake = true;
        if (isStarted) Callbacks.Join(this);
        else Callbacks.JoinStart(this);
        Entered();
        Tell(Callback.Shown);
    }

    bool CanWake => !IsDestroyed && !toldDestroyed && Node.IsShown;

    internal void FallAsleep(bool withNode)
    {
        // Comes before the test of isAwake: one that was switched off by itself sleeps already,
        // but its routines run on until the node is hidden.
        if (withNode) StopRoutines();
        if (!isAwake) return;

        isAwake = false;
        Callbacks.Leave(this);
        Tell(Callback.Hidden);
        Left();
    }

    internal void Start()
    {
        isStarted = true;
        // Joined before OnStarted, so that if this hides the component, Leave finds it on the
        // lists.
        Callbacks.Join(this);
        Tell(Callback.Started);
    }

    private protected override void End()
    {
        if (toldDestroyed) return;

        StopRoutines();
        FallAsleep(withNode: true);
        TellDestroyed();
        // Only now, so that OnHidden and OnDestroyed still meet a component not yet marked.
        MarkDestroyed();
        Node.Remove(this);
    }

    internal void TellDestroyed()
    {
        if (toldDestroyed) return;

        toldDestroyed = true;
        // One whose node was never shown was not told Created, so it hears nothing of its end
        // either.
        if (isCreated) Tell(Callback.Destroyed);
    }

    internal void MarkDestroyed() => IsDestroyed = true;

    /// <summary>One failure stays one: it is logged, and the frame goes on.</summary>
    internal void Tell(Callback what)
    {
        if (!Callbacks.Has(this, what)) return;

        try
        {
            // Seen has no case, since OnSeen takes a value; LookWhetherSeen calls it.
            switch (what)
            {
                case Callback.Created: OnCreated(); break;
                case Callback.Shown: OnShown(); break;
                case Callback.Started: OnStarted(); break;
                case Callback.Step: OnStep(); break;
                case Callback.Frame: OnFrame(); break;
                case Callback.LateFrame: OnLateFrame(); break;
                case Callback.Hidden: OnHidden(); break;
                case Callback.Destroyed: OnDestroyed(); break;
                case Callback.Quit: OnQuit(); break;
            }
        }
        catch (Exception error) { Log.Failure(error, this, "On" + what); }
    }

    internal void TellPaused(bool paused)
    {
        try { OnPaused(paused); }
        catch (Exception error) { Log.Failure(error, this, nameof(OnPaused)); }
    }

    internal void TellFocus(bool focused)
    {
        try { OnFocus(focused); }
        catch (Exception error) { Log.Failure(error, this, nameof(OnFocus)); }
    }

    internal void LookWhetherSeen()
    {
        bool seen = false;
        if (Node.Get<Drawing>() is { } drawing)
            foreach (var camera in Camera.Shown) seen |= camera.Sees(drawing);
        // Told only on a change; without a drawing it counts as not seen.
        if (seen == isSeen) return;

        isSeen = seen;
        try { OnSeen(seen); }
        catch (Exception error) { Log.Failure(error, this, nameof(OnSeen)); }
    }
}
