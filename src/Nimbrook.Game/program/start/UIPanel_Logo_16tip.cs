namespace Nimbrook;

/// <summary>From which age an edition for older players is meant to be played, on two pages.</summary>
public sealed class UIPanel_Logo_16tip : Component
{
    public Node Title = null!, Tip = null!, Btn = null!;
    public Node Title2 = null!, Tip2 = null!, Btn2 = null!;

    public void Event_OnNextPage() => Turn(false);
    public void Event_OnOKClick() => Node.IsOn = false;

    protected override void OnCreated() => Turn(true);

    void Turn(bool toFirst)
    {
        Title.IsOn = Tip.IsOn = Btn.IsOn = toFirst;
        Title2.IsOn = Tip2.IsOn = Btn2.IsOn = !toFirst;
    }
}
