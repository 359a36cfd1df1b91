/*
 * Looks only at the first entry of m_orrinTextObjs; a null or empty list gives false.
 */
namespace Nimbrook;

public partial class Localization_TextObjectToggler
{
    public bool IsOrrinTextMeshActive => m_orrinTextObjs is [var first, ..] && first.Node.IsOn;
}
