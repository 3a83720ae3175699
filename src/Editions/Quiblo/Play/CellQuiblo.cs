namespace Fairground.Quiblo;

public enum CellQuibloType
{
    /// <summary>Floor that needs no paint.</summary>
    None = 0,

    /// <summary>Must be painted to finish the level.</summary>
    Key = 1,
}

/// <summary>The next cell in one direction: "up", "down", "left" or "right".</summary>
public sealed class CellNeightBour
{
    public string Direction { get; set; } = "";

    public CellQuiblo? Cell { get; set; }
}

/// <summary>One tile of the floor. A wall is where there is none.</summary>
public sealed class CellQuiblo : BehaviourBase
{
    Dictionary<string, CellNeightBour>? neightboursDict;
    MeshDrawer? renderer;

    public CellQuibloType Type { get; set; }

    /// <summary>The ball begins here.</summary>
    public bool IsStart { get; set; }

    public List<CellNeightBour> NeightBours { get; } = [];

    /// <summary>Painted.</summary>
    [NotAuthored]
    public bool Marked { get; set; }

    public Signal<CellQuiblo> OnChange { get; } = new();

    public MeshDrawer? Renderer => renderer ??= Get<MeshDrawer>();

    /// <summary>Of two neighbours in one direction the later counts.</summary>
    public Dictionary<string, CellNeightBour> NeightboursDict
    {
        get
        {
            if (neightboursDict is not null)
                return neightboursDict;
            neightboursDict = [];
            foreach (var neighbour in NeightBours)
                neightboursDict[neighbour.Direction] = neighbour;
            return neightboursDict;
        }
    }

    /// <summary>Paints it, if it needs paint and has none yet.</summary>
    public bool SetReady(Material? mat)
    {
        if (Type != CellQuibloType.Key || Marked)
            return false;
        if (Renderer is { } shown && mat is not null)
            shown.Material = mat;
        SetMarked();
        return true;
    }

    public void SetMarked()
    {
        Marked = true;
        OnChange.Raise(this);
    }
}
