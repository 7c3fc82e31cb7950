using Content.Templates;

namespace Content.Tests.Templates;

public sealed class LessonsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lessons").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_step_must_point_at_what_is_marked_and_let_go_of_the_taps()
    {
        Write("Pieces/Lamp.xml", "<Image><takes mark=''/><TutorialObject key='{mark}'/></Image>");
        Write("UI/Hall.xml", "<Group><Lamp mark='lamp'/><Lamp/><TutorialObject key='door'/></Group>");
        Write("UI/Tutorial/Good.xml", "<UITutorial><TutorialStep objectKey='lamp' interaction='false'/><TutorialStep objectKey='door' interaction='true'/></UITutorial>");
        Assert.Empty(Lessons.Faults(_folder));

        Write("UI/Tutorial/Bad.xml", "<UITutorial>\n<TutorialStep interaction='true'/>\n<TutorialStep interaction='false'>\n<TutorialStep objectKey='window'/></TutorialStep></UITutorial>");
        Assert.Equal([3, 4], Lessons.Faults(_folder).Select(fault => fault.Line).Order());
    }

    private void Write(string path, string xml)
    {
        var file = Path.Combine(_folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, xml);
    }
}
