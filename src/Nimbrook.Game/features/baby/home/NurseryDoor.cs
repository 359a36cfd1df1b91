namespace Nimbrook;

/// <summary>In a neighbour's camp: his baby's house, and a button that leads in.</summary>
public sealed class NurseryDoor : Component
{
    public Node nursery = null!;                        // from the template

    protected override void OnShown()
    {
        if (Game.Visiting) BabyHouse.Build();
    }

    protected override void OnFrame() => nursery.IsOn = BabyHouse.IsOpen;

    public void Click_Nursery() => UIPanel_BabyHome.Open();
}
