using System.Numerics;
using Engine;

namespace HollowLantern;

public partial class GameBullet
{
    /// <summary>How a beam is drawn.</summary>
    public sealed class LaserSettings
    {
        /// <summary>What stands at an end of the beam.</summary>
        public sealed class PointData
        {
            public Transform? Pivot;
            public bool FixedRotation;

            /// <summary>How far beyond the place that it aims at the end lies.</summary>
            public ToggleValue<float> Offset = new() { Value = 1f };

            internal void SetPivot(Vector3 position, Quaternion rotation)
            {
                if (!Pivot.Exists()) return;
                Pivot.Position = position;
                Pivot.Rotation = FixedRotation ? Quaternion.Identity : rotation;
            }
        }

        public PointData Start = new(), End = new();

        /// <summary>They go from one end to the other; points between are theirs alone.</summary>
        public List<LineRenderer> Lines = [];

        /// <summary>For each line; 1 for those without one.</summary>
        public float[] LineWidth = [];

        /// <summary>The lines begin at the beam's end.</summary>
        public bool ReverseLinePosition;

        /// <summary>Off for lines that see to their ends themselves.</summary>
        public bool AutoLineUpdate = true;

        /// <summary>Seconds in which a broken beam fades.</summary>
        public float LineDeadTime = 0.5f;

        /// <summary>What is added to the moving end on its way.</summary>
        public BeamPath? CustomPath;
    }
}
