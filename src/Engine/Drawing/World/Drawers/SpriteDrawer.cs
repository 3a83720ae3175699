using System.Numerics;

namespace Fairground.Engine;

/// <summary>A flat picture that stands in the world, seen from both sides.</summary>
public sealed class SpriteDrawer : Drawer
{
    /// <summary>One unit wide and high, with a front on both sides.</summary>
    internal static readonly Mesh Sheet = new(
        MeshShapes.Upright(1, 1).Vertices.ToArray(), [0, 1, 2, 0, 2, 3, 0, 2, 1, 0, 3, 2]);

    Picture? picture;
    float height = 1;
    bool facesCamera;

    /// <summary>A new one brings its own material.</summary>
    public Picture? Picture
    {
        get => picture;
        set
        {
            picture = value;
            if (value is not null && Material.Texture?.Picture != value)
                Material = MaterialOf(value);
            Reshape(value);
        }
    }

    /// <summary>How high the whole picture is, in units.</summary>
    public float Height { get => height; set => Reshape(height = value); }

    /// <summary>Always turned towards whoever looks.</summary>
    public bool FacesCamera { get => facesCamera; set => Reshape(facesCamera = value); }

    internal override bool IsTransparent => true;

    private protected override Bounds Measure(in Matrix4x4 place) =>
        Bounds.Around(Vector3.Zero, facesCamera ? new Vector3(Size.Length()) : new Vector3(Size, 0)).Transform(place);

    Vector2 Size => picture is null ? Vector2.Zero : new Vector2(height * picture.Size.X / picture.Size.Y, height);

    /// <summary>One for all that show the picture, so that they are drawn together.</summary>
    internal static Material MaterialOf(Picture picture) =>
        picture.OnSurface ??= new Material { Look = Look.Unlit, IsTransparent = true, Texture = new Texture(picture) };

    internal override void Show(Stage stage)
    {
        if (picture is not null)
            stage.Add(Sheet, Material, Matrix4x4.CreateScale(new Vector3(Size, 1)) * stage.PlaceOf(Transform, facesCamera), Tint);
    }
}
