namespace Fairground.Rookmere;

/// <inheritdoc cref="BillboardComponent"/>
public sealed class BillboardSystem : BehaviourBase
{
    /// <summary>Null for the main one.</summary>
    public Camera? Cam { get; set; }

    protected override void OnLateUpdate()
    {
        if (BillboardComponent.Items.Count == 0 || (Cam ?? MainCamera?.Camera) is not { } camera)
            return;
        for (var i = 0; i < BillboardComponent.Items.Count; i++)
            BillboardComponent.Items[i].Transform.Rotation = camera.Transform.Rotation;
    }
}

/// <summary>Turns to the camera, as signs over heads do. No game uses it yet.</summary>
public sealed class BillboardComponent : MultipleComponentBase<BillboardComponent>;
