namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Changes what an image shows, if there is something: else it keeps its picture.</summary>
    public static void Show(this Image? image, Picture? picture)
    {
        if (picture is not null)
            image?.Picture = picture;
    }

    /// <inheritdoc cref="Show(Image?, Picture?)"/>
    public static void Show(this Image? image, string path) => image.Show(BehaviourBase.ResourcesLoader?.Load<Picture>(path));
}
