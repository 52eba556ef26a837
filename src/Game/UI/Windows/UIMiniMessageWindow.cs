namespace Torvel;

/// <summary>A short message with one or two answers.</summary>
public sealed class UIMiniMessageWindow : UIWindowBase
{
    private AnswerButtons answers = null!;
    private TextMesh messageText = null!;
    private Types type;

    /// <summary>Raised with the type of the message that was set last, and true for yes.</summary>
    public event Action<Types, bool>? OnClose;

    public enum Types
    {
        EquipmentTutorA = 0,
        EquipmentTutorB = 1,
        EquipmentRefresh = 2,
        Quit = 3,
        VariousWarnings = 5,
        Reborn = 6,
        RestorePurchases = 7,
        ChangeLanguage = 8,
    }

    /// <summary>Without a text for no there is only one button.</summary>
    public void SetData(Types newType, string messageString, string yesString, string? noString = null)
    {
        type = newType;
        messageText.Text = messageString;
        answers.Show(yesString, noString);
    }

    public void DispatchOnClose(Types closedType, bool accepted) => OnClose?.Invoke(closedType, accepted);

    protected override void LayOut()
    {
        AddPanel(10, 6.4f);
        messageText = Container.AddText("", 46, y: 1.1f, wrap: 8.4f);
        answers = new AnswerButtons(Container, y: -1.55f);
        answers.Answered += accepted => DispatchOnClose(type, accepted);
    }
}
