/*
 * Builds small scenes under Root, calls Engine.Draw and checks the resulting draw list: its order,
 * what is left out, the passes of a material and the cuts made by masks. Square adds a sprite one
 * unit wide and high, which makes the expected edges and areas easy to work out. DrawQuads and
 * DrawnArea look at the drawn geometry instead of the items. The last test watches memory rather
 * than pictures.
 */
namespace Torvel.Engine.Tests;

public sealed class DrawListTests : StageFixture
{
    [Test]
    public void Things_are_drawn_far_to_near_and_on_equal_z_in_tree_order()
    {
        var lifted = Square(Root.AddChild("lifted", z: 1)).Node;
        Square(lifted.AddChild("its child"));
        (string, float)[] others =
        [
            ("nearer", -6.0001f),
            ("first", -6),
            ("second", -6),
            ("zero", 0),
            ("far", 3),
            ("farthest", 4),
        ];
        foreach (var (name, z) in others)
            Square(Root.AddChild(name, z: z));
        // A lower z is nearer. The node comes first in the tree but moves to the end of the list,
        // and its child moves with it.
        lifted.Z = -7;

        Assert.That(
            Engine.Draw().Items.Select(item => item.Node.Name),
            Is.EqualTo(["farthest", "far", "zero", "first", "second", "nearer", "lifted", "its child"])
        );
    }

    [Test]
    public void What_nobody_could_see_is_left_out()
    {
        // This square spans 6.3 to 7.3 and the next one 6.5 to 7.5, so the edge of the view lies
        // between 6.3 and 6.5.
        Square(Root.AddChild("on the edge", 6.8f));
        Square(Root.AddChild("beside", 7));
        Square(Root.AddChild("clear")).Alpha = 0;
        Square(Root.AddChild("shrunk")).Scale = Vector2.Zero;
        Square(Root.AddChild("disabled")).Enabled = false;
        Square(Root.AddChild("off").AddChild("below")).Node.Parent!.Active = false;
        Root.AddChild("without a picture").Add(new Sprite());

        Assert.That(Engine.Draw().Items.Select(item => item.Node.Name), Is.EqualTo(["on the edge"]));
    }

    /// <summary>
    /// Saturation 0.25 mixes a quarter of colour with three quarters of grey. Normally the grey is
    /// laid at 0.75 over a full colour; when adding, the colour itself must be weakened to 0.25. A
    /// value of 2.5 is one full pass and then 1 and 0.5 added on top.
    /// </summary>
    [TestCase(false, 0, 1, "grey 1 1")]
    [TestCase(false, 0.25f, 1, "colour 1 1, grey 1 0.75")]
    [TestCase(true, 0.25f, 1, "+colour 1 0.25, +grey 1 0.75")]
    [TestCase(false, 1, 0.5f, "colour 0.5 1")]
    [TestCase(false, 1, 2.5f, "colour 1 1, +colour 1 1, +colour 0.5 1")]
    public void Saturation_and_value_become_passes(bool additive, float saturation, float value, string passes)
    {
        // The shared materials refuse changes, so the test sets its values on a copy.
        var material = (additive ? Material.HsvAdditive : Material.Hsv).Copy();
        (material.Saturation, material.Value) = (saturation, value);
        Square(Root).Material = material;

        var list = Engine.Draw();
        var drawn =
            from item in list.Items
            from quad in list.VerticesOf(item).ToArray().Chunk(4)
            let corner = quad[0]
            select $"{(item.Additive ? "+" : "")}{(corner.Uv.X > 0 ? "grey" : "colour")} {corner.Color.R} {corner.Color.A}";
        Assert.That(string.Join(", ", drawn), Is.EqualTo(passes));
    }

    [Test]
    public void A_missing_grey_twin_is_reported_once_and_a_shared_material_refuses_changes()
    {
        var sprite = Root.Add(new Sprite(Things, "figure") { Material = Material.Hsv.Copy() });
        sprite.Material.Saturation = 0;

        // The first draw throws for the missing twin; the second no longer does and still draws
        // the sprite.
        Assert.That(() => Engine.Draw(), Throws.Exception.Message.Contains("figure"));
        Assert.That(Engine.Draw().Items, Has.Count.EqualTo(1));
        Assert.That(() => Material.Hsv.Saturation = 0, Throws.InvalidOperationException);
    }

    [Test]
    public void A_mask_cuts_its_target_at_the_edge_and_nothing_else()
    {
        Square(Root.AddChild("Field", z: 1));
        var list = Root.AddChild("List");
        Square(list.AddChild("Row"));
        Square(list.AddChild("Hidden row", y: 2));
        // A mask hides what it covers. This one stands on y = 0 and reaches up to 10, so it takes
        // all of the hidden row and the upper half of the other. Field is not below the target and
        // stays whole.
        var mask = Root.Add(
            new Mask
            {
                Target = list,
                Size = new Vector2(10, 10),
                Anchor = Anchor.LowerCenter,
            }
        );

        var quads = DrawQuads();
        Assert.That(quads, Has.Count.EqualTo(2));
        AssertRect(quads[0].World, -0.5f, -0.5f, 1, 1);
        AssertRect(quads[1].World, -0.5f, -0.5f, 1, 0.5f);
        // v grows downwards, so the lower half that is left starts at 0.5.
        AssertRect(quads[1].Uv, 0, 0.5f, 0.5f, 0.5f);

        mask.Enabled = false;
        Assert.That(DrawnArea(), Is.EqualTo(3).Within(Rounding));
    }

    [Test]
    public void Overlapping_masks_take_exactly_their_area_out_of_a_turned_sprite()
    {
        var sprite = Square(Root.AddChild("Parent").AddChild("Turned"));
        sprite.Scale = new Vector2(6, 6);
        sprite.Node.Rotation = 30;
        Root.AddChild("One").Add(new Mask { Target = sprite.Node, Size = Vector2.One });
        Root.AddChild("Other", 0.5f, 0.5f).Add(new Mask { Target = sprite.Node.Parent, Size = Vector2.One });

        // The masks overlap in a quarter unit, which must be taken out once: 1 + 1 - 0.25 = 1.75.
        // The turned sprite is large enough to lie under both.
        Assert.That(DrawnArea(), Is.EqualTo(36 - 1.75f).Within(Rounding));
    }

    [Test]
    public void Stepping_and_drawing_a_busy_scene_allocates_nothing()
    {
        var turning = Square(Root.AddChild("Turning")).Node;
        turning
            .Add(new Animator(new Clip("Turn", 1, loop: true).Track("", ClipValue.Rotation, (0, 0), (1, 360))))
            .Play("Turn");
        Root.Add(new Mask { Target = turning, Size = new Vector2(0.3f) });
        Root.Add(new TextMesh(Engine.Resources.Font("4"), "ab ^CFF0000FFcd"));
        Root.Add(new RadialSprite(Things, "square") { Fill = 0.7f });
        Root.Add(new ParticleEmitter(new ParticleLook("Things", "square") { Rate = 50 }) { Emitting = true });
        Root.Add(new AudioSource { Clip = Engine.Resources.Audio("Audio/second"), Loop = true }).Play();

        long BytesOfTwoSeconds()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 120; i++)
            {
                Engine.Step();
                Engine.Draw();
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        // The first two seconds may allocate, for instance while buffers grow; the next two may
        // not.
        BytesOfTwoSeconds();
        Assert.That(BytesOfTwoSeconds(), Is.Zero);
    }
}
