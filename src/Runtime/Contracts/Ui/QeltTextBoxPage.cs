namespace Fairground.Runtime;

/// <summary>A page of a text box that can be leafed through.</summary>
public class QeltTextBoxPage
{
    public string ID { get; set; } = "";

    public string Title { get; set; } = "";

    public string Text { get; set; } = "";
}
