namespace Fairground.Engine;

/// <summary>Fades what hangs below its control while that doesn't answer to the player.</summary>
public sealed class RestingFade : Component
{
    const float Faded = 0.45f;

    readonly List<(Label Label, TextLook Look, Color Tint)> outlined = [];
    Control control = null!;
    bool isFaded;

    protected internal override bool NeedsRect => true;

    protected override void OnStart() => control = GetAbove<Control>()!;

    protected internal override void OnUpdate()
    {
        if (isFaded != control.Interactable)
        {
            KeepPlain();
            return;
        }
        isFaded = !control.Interactable;
        Object.GetOrAdd<CanvasGroup>().Alpha = isFaded ? Faded : 1;
        if (isFaded)
            WritePlainly();
        else
            WriteAsBefore();
    }

    // Outlined letters go with the colour of the surface, which has gone as well. Some are shown only later.
    void WritePlainly()
    {
        foreach (var label in Object.GetAllBelow<Label>(alsoInactive: true))
        {
            if (label.Look is not { Outline: > 0 } look)
                continue;
            outlined.Add((label, look, label.Tint));
            (label.Look, label.Tint) = (null, UiLook.Current.Ink);
        }
    }

    // Whoever writes a new price doesn't know that nobody can press it.
    void KeepPlain()
    {
        for (var i = 0; i < outlined.Count; i++)
        {
            var (label, look, _) = outlined[i];
            if (label.Look is null && label.Tint == UiLook.Current.Ink)
                continue;
            outlined[i] = (label, label.Look ?? look, label.Tint);
            (label.Look, label.Tint) = (null, UiLook.Current.Ink);
        }
    }

    void WriteAsBefore()
    {
        foreach (var (label, look, tint) in outlined)
            (label.Look, label.Tint) = (look, tint);
        outlined.Clear();
    }
}
