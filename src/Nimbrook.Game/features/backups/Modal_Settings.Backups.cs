namespace Nimbrook;

public sealed partial class Modal_Settings
{
    public void Event_CopiesTapped() => Modal_CloudSaveSettings.Open();
}
