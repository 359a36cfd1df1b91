/*
 * Opens a popup over a mine with the price of a dig and the digs left, and digs from it without
 * charge through OnClickFree. ShowOver does nothing if one is already open there, the mine has no
 * row or the popup cannot be made. During the mine lesson it also deselects the mine, adds an
 * arrow and moves the camera.
 */
namespace Nimbrook;

/// <summary>Over a mine: what a dig costs, and how many are left.</summary>
public sealed class Component_MineCollect : Component_WorldPopup
{
    public const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_MineCollect";

    // filled by the template
    public Node free = null!, priced = null!;
    public Label lab_EnergyCost = null!;
    public Component_Progress_Green progress_Green = null!;

    public static void ShowOver(MineObject mine)
    {
        if (IsOpenOver(mine) || PiecesMineDefinition.Of(mine.Definition) is not { } row || Open<Component_MineCollect>(mine, Template) is not { } popup) return;

        bool isLesson = UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Mine);
        popup.free.IsOn = UI_TutorManager.Instance.HasPresent(TutorStep.Tip_DemonIsland_Mine);
        popup.priced.IsOn = !popup.free.IsOn;
        IslandPrice.Write(popup.lab_EnergyCost, row.Price);
        // Size 5 at SizeIndex 2 gives 3 left of 5.
        popup.progress_Green.Init(row.Size, row.Size - mine.SizeIndex, needFade: true);
        if (!isLesson) return;

        mine.Deselect();
        popup.TryAddArrow();
        CameraManager.Instance.SwoopTo(Globals.Vec2(CameraManager.Instance.Node.WorldPosition) + Vector2.UnitY, speed: 0.045f);
    }

    public void OnClickFree()
    {
        // Read before Leave, so the dig does not depend on the closed popup's binding.
        var mine = BindObject as MineObject;
        Leave();
        if (mine) mine.ClickToCollect();
    }
}
