namespace Nimbrook;

public partial class GDPRDialogController
{
    public void ShowLoading() => Node.IsOn = loadingIndicator.IsOn = true;

    public void HideLoading()
    {
        loadingIndicator.IsOn = false;
        HideWhenIdle();
    }

    /// <summary>It is asked again later. Without one there is nothing to ask.</summary>
    public void PutCurrentIntoQueue() { if (currentDialog) BuildQueue().Add(CurrentDialogType, currentDialogOptions); }
    public void PromoteCurrentIntoQueue() { if (currentDialog) BuildQueue().Promote(CurrentDialogType, currentDialogOptions); }
}
