/*
 * Decides which components an object gets and which of them each written field belongs to.
 * ChooseComponents works on class names alone and fills the part's Types; ShareOutFields needs the
 * finished object, because it looks the components up in ComponentList, and fills the part's
 * Fields. The two are tied by position: an index handed out by Claim in the first step picks the
 * component in the second. Names that fit nothing are noted as faults, and reading goes on.
 */
namespace Engine;

internal sealed partial class TemplateReader
{
    /// <summary>The attribute, or the element, that names further components of an object.</summary>
    private const string With = "with";

    /// <summary>The attribute that names a more special class than the tag.</summary>
    private const string Is = "is";

    /// <summary>
    /// The order matters: the main component first, then names from "with", so that elements inside
    /// a "with" element can claim those, and last the components that only an attribute mentions.
    /// </summary>
    private void ChooseComponents(Part part)
    {
        var outline = part.Outline;
        part.Main = FindMain(outline);
        // Group and Plain stand for an object without a main component, so a missing one makes the
        // part unknown only under another tag.
        if (part.Main is not null) Add(part, part.Main);
        else part.IsUnknown = outline.Tag is not (Group or Plain);
        // Take removes one attribute at a time, hence the loop. What it adds counts as implied
        // until an element claims it.
        while (outline.Take(With) is { } names) // A piece has its own, and its user adds to them.
            foreach (var name in names.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if (AddByName(part, name) is { } type) part.Implied.Add(type);
        foreach (var (element, scope) in outline.Children.Where(child => child.Element.Name == With))
            foreach (var further in element.Children)
                if (Claim(part, further.Name) is { } index) part.Further.Add((new(further, scope), index));
        // An attribute like "Camera.size" brings the camera along if the object has none yet.
        foreach (var (name, _) in outline.Attributes)
            if (char.IsUpper(name[0])) AddByName(part, name.Split('.')[0]);
    }

    /// <summary>The component that the tag names, or the more special one that "is" puts in its place.</summary>
    private Type? FindMain(Outline outline)
    {
        // Null for Group and Plain, which pass the first check and may take any component through
        // "is".
        var named = types.FindBase(outline.Tag);
        if (named is null && outline.Tag is not (Group or Plain) || named?.IsAssignableTo(typeof(Component)) == false)
            Note(outline, $"there is no component or piece \"{outline.Tag}\"{Names.Suggest(outline.Tag, types.All.Select(type => type.Name))}");
        else if (outline.Take(Is) is { } name)
        {
            // "is" may only narrow: the class has to derive from the tag's class or be that class.
            if (FindComponent(name) is { } special && (named is null || special.IsAssignableTo(named))) return special;
            Note(outline, $"\"{name}\" is no {outline.Tag}{Names.Suggest(name, types.KindsOf(named ?? typeof(Component)).Select(kind => kind.Name))}");
        }
        else if (named is { IsAbstract: true })
        {
            // For the first part of a piece an abstract tag is no fault; the first kind found
            // stands in, or null when there is none.
            if (_parts.Count == 0 && _isPiece) return types.KindsOf(named).FirstOrDefault();
            Note(outline, $"{outline.Tag} is the base of others; say which one, as in is=\"{types.KindsOf(named).FirstOrDefault()?.Name}\"");
        }
        else return named;
        // Reached after each fault noted above.
        return null;
    }

    /// <summary>The component's class, if it wasn't there before.</summary>
    private Type? AddByName(Part part, string name)
    {
        if (FindNoted(part, name) is not { } type || part.Types.Contains(type)) return null;
        Add(part, type);
        return type;
    }

    /// <summary>The place of a component that has an element of its own: one that is there by name or because another needs it, or one more.</summary>
    private int? Claim(Part part, string name)
    {
        // Given with="A" on an object with a main component, Types is [Main, A]. A first A element
        // claims the implied one and gets 2; a second finds none left, adds another A and gets 3.
        if (FindNoted(part, name) is not { } type) return null;
        if (!part.Implied.Remove(type))
        {
            Add(part, type);
            return part.Types.Count;
        }
        // One more than the index in Types, because ComponentList starts with the transform, which
        // Add keeps out of Types.
        return part.Types.IndexOf(type) + 1;
    }

    /// <summary>
    /// Callers just skip a null, since the fault is noted here at the line of the object's element.
    /// </summary>
    private Type? FindNoted(Part part, string name)
    {
        var type = FindComponent(name);
        if (type is null) Note(part.Outline, $"there is no component \"{name}\"{Names.Suggest(name, types.All.Select(type => type.Name))}");
        return type;
    }

    private void Add(Part part, Type type)
    {
        // A transform is never listed as a component; asking for a RectTransform only marks that
        // the object needs a rectangle.
        if (type.IsAssignableTo(typeof(Transform)))
        {
            part.NeedsRect |= type == typeof(RectTransform);
            return;
        }
        // Needed components go in first, with their own needs before them. One that is there
        // already serves, also when it is of a more special class. Those added are implied, so
        // that an element can still claim them.
        foreach (var needed in types.NeededBy(type))
            if (!part.Types.Exists(needed.IsAssignableFrom))
            {
                Add(part, needed);
                part.Implied.Add(needed);
            }
        part.Types.Add(type);
    }

    /// <summary>A camera has a size too, and is no rectangle for it.</summary>
    private bool IsField(Part part, string name) => part.Types.Exists(type => types.Fields.Of(type).Find(name) is not null);

    private Type? FindComponent(string name) => types.Find<Component>(name);

    /// <summary>Finds the component that each attribute and each field element belongs to.</summary>
    private void ShareOutFields(Part part)
    {
        // Has to run after ChooseComponents, which has taken "with" and "is" out of the
        // attributes; otherwise they would be read as fields here.
        var outline = part.Outline;
        if (part.IsUnknown) return; // Named as a fault already; its fields would only repeat it.
        foreach (var (name, value) in outline.Attributes) Assign(part, name, value);
        foreach (var (element, scope) in outline.Children)
            if (!element.IsThing && element.Name is not (With or Slot or Takes)) Assign(part, element.Name, new Given(this, scope, element));
        foreach (var ((element, scope), index) in part.Further)
        {
            // Holds only while the object's components were created in the order of Types.
            var component = part.Object.ComponentList[index];
            foreach (var (name, text, line) in element.Attributes)
            {
                if (name == "id") Register(scope, text, component, outline);
                else part.Fields.Add((component, name, Give(scope, text, line)));
            }
            foreach (var child in element.Children) part.Fields.Add((component, child.Name, new Given(this, scope, child)));
            // What the piece's user wrote from outside, as in "close.color", wins: the component's
            // own value for the same field is removed before the new one is added.
            foreach (var (id, field, value) in scope.Changes)
            {
                if (id != element["id"]) continue;
                part.Fields.RemoveAll(own => own.Item1 == component && own.Item2 == field);
                part.Fields.Add((component, field, value));
            }
        }
    }

    /// <summary>
    /// Only the first word of the path picks the component. With a class name in front, that word
    /// is cut off; otherwise the whole path is kept, so "color.a" stays as it is.
    /// </summary>
    private void Assign(Part part, string path, Given value)
    {
        var components = part.Object.ComponentList;
        var name = path.Split('.')[0];
        if (char.IsUpper(name[0]))
        {
            if (components.Find(component => component.GetType().Name == name) is { } named) part.Fields.Add((named, path[(name.Length + 1)..], value));
            // Nothing is noted here, because ChooseComponents has already reported a class name it
            // couldn't find.
            return;
        }
        // The main component wins when several have the field. Without it, a single owner is
        // taken, and two or more are a fault that asks for the class name in front.
        var owners = components.FindAll(component => component is not Transform && types.Fields.Of(component.GetType()).Find(name) is not null);
        if (owners.Find(owner => owner.GetType() == part.Main) is { } main) part.Fields.Add((main, path, value));
        else if (owners.Count == 1) part.Fields.Add((owners[0], path, value));
        else if (owners.Count > 1) Note(value, $"{string.Join(" and ", owners.Select(owner => owner.GetType().Name))} both have \"{name}\"; write {owners[0].GetType().Name}.{name}");
        else
        {
            var known = components.Where(component => component is not Transform).SelectMany(component => types.Fields.Of(component.GetType()).Fields).Select(field => field.Name);
            Note(value, $"{part.Outline.Tag} has no field \"{name}\"{Names.Suggest(name, known)}");
        }
    }

    /// <summary>
    /// An outline keeps the place where its user wrote the element, even when a piece supplied the
    /// tag. A value is reported in the file it was written in, which may be another one.
    /// </summary>
    private void Note(Outline outline, string text) => Note(outline.File, outline.Line, text);
    private void Note(Given value, string text) => Note(value.Scope.File, value.Line, text);
}
