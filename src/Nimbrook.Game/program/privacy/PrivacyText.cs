/*
 * Fills a label from the Translator, by key. Show remembers the key, so that OnShown and OnFocus
 * can fetch the same phrase again, the latter after switching the Translator to the system's
 * language.
 */
namespace Nimbrook;

/// <summary>On a label of the privacy dialogs: shows a phrase, also after the computer's language has changed. A tapped link is the dialog's.</summary>
public sealed class PrivacyText : Component
{
    const string Game = "Nimbrook", Family = "Corvane";
    const string LinkBegin = "[url=", LinkEnd = "[/url]";

    public string phrase = "";

    string usualFont = "";

    protected override void OnCreated()
    {
        usualFont = Node.Get<Label>()!.Font;
        // Decided once, from the phrase held at creation; a later Show does not change it.
        if (Translator.Instance.GetPhrase(phrase).Contains(LinkBegin)) Node.On().Tapped = FollowLink;
    }

    protected override void OnShown() => Show(phrase);

    protected override void OnFocus(bool focused)
    {
        if (!focused) return;

        Translator.SwitchTranslationViaSystemLanguage(App.Language);
        Show(phrase);
    }

    public void Show(string key)
    {
        phrase = key;
        var label = Node.Get<Label>()!;
        // Going back to usualFont matters after a switch from a language with a font of its own to
        // one without.
        label.Font = Translator.Instance.CustomFont is { Length: > 0 } font ? font : usualFont;
        label.Text = Translator.Instance.GetPhrase(key, Game, Family).Replace(LinkBegin, "[1078FC][b]" + LinkBegin).Replace(LinkEnd, LinkEnd + "[/b][-]");
    }

    void FollowLink(Node node)
    {
        if (node.Get<Label>()!.LinkAtPointer is { } link && Node.Above<GDPRDialog>() is { } dialog) dialog.Controller.OpenLink(link, dialog.Type);
    }
}
