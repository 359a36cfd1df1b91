namespace Nimbrook;

/// <summary>Asks whether to leave. It promises a gift for tomorrow from the first won islet on: then a chest comes each day.</summary>
public sealed class Goodbye : Component_Vexa_ModalDialog2ButtonPlain
{
    public Node tomorrow = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        tomorrow.IsOn = LevelDataManager.Level1EverCompleted;
    }
}
