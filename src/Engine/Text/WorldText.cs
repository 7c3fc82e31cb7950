namespace Engine;

/// <summary>Text of the world, set around the object's position; sizes are in the object's own units.</summary>
public sealed class WorldText : WorldDrawable
{
    private readonly TextBody _body = new() { IsWrapped = false, IsSqueezed = false, Size = 0.3f };
    private RasterScale _scale = new();

    /// <summary>What it says, marks included.</summary>
    [Field(Name = "text")]
    public string Content
    {
        get => _body.Content;
        set
        {
            value ??= "";
            if (_body.Set(value, value)) MarkMesh();
        }
    }

    /// <summary>Takes over the characters: for texts that change often, without a string for each.</summary>
    public void SetContent(ReadOnlySpan<char> content)
    {
        if (_body.Set(content)) MarkMesh();
    }

    /// <summary>The default font, which follows the language, when none is set.</summary>
    public Font? Font { get => _body.Font; set => Set(ref _body.Font, value); }

    /// <summary>Letter size in the object's units.</summary>
    [Field(Name = "fontSize")]
    public float Size { get => _body.Size; set => Set(ref _body.Size, value); }

    /// <summary>More room between letters, in hundredths of the letter size.</summary>
    public float LetterSpacing { get => _body.LetterSpacing; set => Set(ref _body.LetterSpacing, value); }

    /// <summary>The side or corner of the text that stands at the object's position.</summary>
    [Field(Name = "align")]
    public TextAnchor Anchor { get => _body.Anchor; set => Set(ref _body.Anchor, value); }

    /// <summary>Rim, side, shadow and gradient; plain letters without one.</summary>
    public LetterStyle? Style { get => _body.Style; set => Set(ref _body.Style, value); }

    /// <summary>The pictures that "&lt;sprite=number&gt;" shows.</summary>
    public IReadOnlyList<Sprite>? Sprites { get => _body.Sprites; set => Set(ref _body.Sprites, value); }

    /// <summary>The colour's alpha alone.</summary>
    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    internal override bool IsRasterised => true;

    internal override void Fit(float pixelsPerUnit, float canvasPixelsPerUnit)
    {
        if (_scale.Fit(pixelsPerUnit, 0f)) MarkMesh();
    }

    protected override void Build(MeshBuilder mesh)
    {
        var layout = App.Fonts.Layout;
        layout.Set(_body, _body.Font.OrNull() ?? App.Fonts.Default, default);
        TextMesh.Build(mesh, layout, _body, App.Fonts.Glyphs, default, Color, _scale.Value, isOnPixels: false);
    }
}
