namespace Nimbrook;

// Carried by a being, or the place to which a dragged creature is sent.
public partial class DrawnObject
{
    /// <summary>It is lifted onto its carrier.</summary>
    public void YouAreBeingCarried(Being carrier) => NotBuilt.Yet("carrying");
    public void BeDroppedFromCarry(MetaCell target) => NotBuilt.Yet("carrying");
    public void YouAreGoingToBeDroppedIntoLootOrbFromCarry() => NotBuilt.Yet("carrying");

    /// <summary>Only creatures can do something with what they are dropped on.</summary>
    public virtual void DroppedOnPotentialActionObject(DrawnObject target, bool showFeedbackTextIfAvailable = true) { }
}
