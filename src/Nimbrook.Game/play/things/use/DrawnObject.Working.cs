namespace Nimbrook;

public partial class DrawnObject
{
    public Component_Constructible? Constructible => Node.Get<Component_Constructible>();
    public Component_Unbuilt? Unbuilt;                  // only until it is whole
    public WorkableOn? WorkableComponent => Node.Get<WorkableOn>();
}
