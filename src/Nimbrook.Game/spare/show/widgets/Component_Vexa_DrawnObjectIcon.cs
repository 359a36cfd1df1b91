/*
 * Stores the icon's scale and refits the drawn object, if there is one.
 */
namespace Nimbrook;

public partial class Component_Vexa_DrawnObjectIcon
{
    public void SetIconScale(float scale)
    {
        m_scale = scale;
        if (m_drawnObject) Fit();
    }

    public bool HasDrawnObject => m_drawnObject;
}
