namespace Nimbrook;

/// <summary>A jar that a hammer opens.</summary>
public sealed class UI_H2024_JarItem : Component
{
    const float SecondsUntilHit = 0.16f;

    public Node _tf_main = null!, _tf_break = null!, hammer = null!, crack = null!;

    int _index;
    Action<int> _mainBtnAction = static _ => { };
    bool isBeingHit;

    public void SetInfo(int index, Action<int> breakAction) => (_index, _mainBtnAction) = (index, breakAction);

    /// <summary>While the hammer swings it is still whole.</summary>
    public void Refresh(bool isBroken)
    {
        if (!isBeingHit) (_tf_main.IsOn, _tf_break.IsOn) = (!isBroken, isBroken);
    }

    public void TryBreakJar()
    {
        if (_tf_main.IsOn && !isBeingHit) _mainBtnAction(_index);
    }

    /// <param name="hit">When it falls apart.</param>
    public void Break(Action hit)
    {
        isBeingHit = hammer.IsOn = true;
        Node.Get<Clips>()!.Play("swing");
        DelayInvoke.DelayDo(() =>
        {
            if (IsDestroyed) return;

            isBeingHit = false;
            Refresh(isBroken: true);
            crack.IsOn = false;
            crack.IsOn = true;                          // it begins anew each time it is switched on
            AudioPlayer.PlaySound("SFX_JarBreaks");
            hit();
        }, SecondsUntilHit);
    }

    public void Hop()
    {
        if (_tf_main.IsOn && !isBeingHit) Node.Get<Clips>()!.Play("hop");
    }
}
