using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>The base of an edition's encyclopaedia: text boxes ask it for pages that they don't hold themselves.</summary>
public abstract class QeltPedia : StaticBehaviour, IPedia
{
    public override StaticType StaticType => StaticType.Pedia;

    public abstract bool GetPediaItem(string id, [NotNullWhen(true)] out QeltTextBoxPage? res);
}
