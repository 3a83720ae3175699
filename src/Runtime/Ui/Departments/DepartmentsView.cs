/*
 * Waits for the message that the profile is loaded, then copies a template under DepartmentsRoot
 * for each department not yet put up, and lets the copy's DepartmentView create the rooms.
 */
namespace Fairground.Runtime;

/// <summary>Puts up the player's departments as soon as the profile has them. No game uses it yet.</summary>
public sealed class DepartmentsView : BehaviourBase, ISubscriber
{
    /// <summary>
    /// Grows only: a department enters before its view is made, so one without a template is
    /// reported once and not tried again. One without a design record stays out and is looked at
    /// again with the next load.
    /// </summary>
    readonly HashSet<DataDepartment> built = [];

    public Transform? DepartmentsRoot { get; set; }

    [NotAuthored]
    public string Description
    {
        get => $"[DepartmentsView] {Name}";
        set => Object.Name = value;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded && ReferenceType.Department.GetDatas<DataDepartments>() is { } departments)
            InitDepartments(departments);
    }

    public void InitDepartments(DataDepartments departments)
    {
        foreach (var department in departments.Items.Cast<DataDepartment>())
        {
            // The profile is loaded again when a server's copy is taken over.
            if (department.Reference is { } design && built.Add(department))
                CreateDepartment(design, department);
        }
    }

    public void CreateDepartment(ReferenceDepartment reference, DataDepartment data)
    {
        if (reference.TemplateObject is not { } template)
        {
            Log.Error($"{reference.Id} has no template: give its design record the path of one.", this);
            return;
        }
        var view = template.Copy(DepartmentsRoot?.Object);
        view.Name = reference.Id;
        // Comes last because it also gives a department without rooms its first one, which changes
        // the player's data.
        view.Get<DepartmentView>()?.Create(reference, data);
    }

    protected override void OnStart() => this.Hear(StaticType.ProfileCommon);
}
