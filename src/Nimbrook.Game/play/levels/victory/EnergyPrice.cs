namespace Nimbrook;

/// <summary>On a button that leads to an islet: the energy that it takes. Not there when it takes none.</summary>
public sealed class EnergyPrice : Component
{
    public Label number = null!;

    public void Show(int energy)
    {
        Node.IsOn = energy > 0;
        number.Text = $"{energy}";
    }
}
