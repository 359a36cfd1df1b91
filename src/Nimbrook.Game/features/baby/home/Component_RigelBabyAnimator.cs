namespace Nimbrook;

/// <summary>What the baby does: it sits, and after a while, or when it is touched, something comes to its mind.</summary>
public sealed class Component_RigelBabyAnimator : Component
{
    public const string idleAnimName = "baby_sitstand", deleteHeNaiAnimationName = "baby_drink";
    const int UpdateInterralFace = 3;                   // it sits so often before it does something else
    const float Weight = 20, Fade = 0.15f;

    readonly WeightedList<string> animationStateList = new();
    Clips clips = null!;
    int CurentDaijiFace;
    float left;

    public string CurentPlayAnimationName { get; private set; } = "";

    protected override void OnCreated()
    {
        clips = Node.Get<Clips>()!;
        foreach (string name in clips.Names)
            if (name is not (idleAnimName or deleteHeNaiAnimationName)) animationStateList.Add(name, Weight);
        Idle();
    }

    protected override void OnFrame()
    {
        if ((left -= Time.Delta) > 0) return;

        if (CurentPlayAnimationName == idleAnimName && CurentDaijiFace >= UpdateInterralFace) OnRandomPlay();
        else Idle();
    }

    public void Idle()
    {
        Play(idleAnimName);
        CurentDaijiFace++;
    }

    public void OnRandomPlay()
    {
        if (animationStateList.GetRandomElementWeighted() is { } name) PlayAnimation(name);
        else Idle();
    }

    /// <summary>Its length; 0 when the baby doesn't know it.</summary>
    public float PlayAnimation(string name)
    {
        if (!clips.Has(name))
        {
            Log.Error($"the baby has no clip \"{name}\"");
            return 0;
        }
        Play(name);
        CurentDaijiFace = 0;
        return left;
    }

    void Play(string name)
    {
        (CurentPlayAnimationName, left) = (name, clips.Seconds(name));
        clips.Play(name, fade: Fade);
    }
}
