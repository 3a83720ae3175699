using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>Hands out the pages that text boxes show.</summary>
public interface IPedia
{
    bool GetPediaItem(string id, [NotNullWhen(true)] out QeltTextBoxPage? res);
}
