namespace Nimbrook.Engine;

/// <summary>All templates by address: those from files, and generated ones for addresses that are planned but not authored.</summary>
static class TemplateLibrary
{
    public static Template? Find(string address) => NotBuilt.Yet("templates", new Template { Address = address, Name = address[(address.LastIndexOf('/') + 1)..] });
    public static bool IsAuthored(string address) => false;
}
