namespace Nimbrook;

public partial class DrawnObject
{
    public Component_Constructible? Constructible => Node.Get<Component_Constructible>();
    public WorkableOn? WorkableComponent => Node.Get<WorkableOn>();
}
