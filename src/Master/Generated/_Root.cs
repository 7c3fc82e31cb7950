// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

public static partial class M
{
    public sealed partial class Root
    {
        /// <summary>
        /// A FlatBuffers Table is a small struct holding a buffer reference and a position, so this
        /// field copies those two and no row data. The buffer must stay unchanged for as long as
        /// this Root is read.
        /// </summary>
        private readonly Table _master;

        /// <summary>
        /// Sets up one row accessor per table, all over the same root table; being private, it can
        /// run only from inside Root, not from M. The number given to each accessor is a
        /// FlatBuffers vtable offset: field n of the schema sits at 4 + 2 × n, so Text at 4 is
        /// field 0 and Rank at 100 is field 48. Offsets must match the schema that wrote the
        /// buffer, since a wrong one reads another field's data with no type check.
        /// </summary>
        private Root(in Table master)
        {
            _master = master;
            _rowsOfText = new(master, 4, "Text", RowKeys.Text);
            // The offset jumps from 4 to 98, which is field 47, so fields 1 to 46 get no accessor
            // here. From this table on, each offset is 2 above the one before. This is also the
            // only table here keyed by RowKeys.Mode.
            _rowsOfGame = new(master, 98, "Game", RowKeys.Mode);
            _rowsOfRank = new(master, 100, "Rank", RowKeys.Number);
            _rowsOfField = new(master, 102, "Field", RowKeys.Number);
            _rowsOfBlock = new(master, 104, "Block", RowKeys.Number);
            _rowsOfBlockBattle = new(master, 106, "BlockBattle", RowKeys.Number);
            _rowsOfUpgrade = new(master, 108, "Upgrade", RowKeys.Number);
            _rowsOfTier = new(master, 110, "Tier", RowKeys.Number);
            _rowsOfWeapon = new(master, 112, "Weapon", RowKeys.Number);
            _rowsOfCard = new(master, 114, "Card", RowKeys.Number);
            _rowsOfCardLevel = new(master, 116, "CardLevel", RowKeys.Number);
            _rowsOfUltimateCardLevel = new(master, 118, "UltimateCardLevel", RowKeys.Number);
            _rowsOfParameter = new(master, 120, "Parameter", RowKeys.Text);
            _rowsOfDivineBeast = new(master, 122, "DivineBeast", RowKeys.Number);
            _rowsOfDivineBeastLevel = new(master, 124, "DivineBeastLevel", RowKeys.Number);
            _rowsOfSoulAltar = new(master, 126, "SoulAltar", RowKeys.Number);
            _rowsOfLicence = new(master, 128, "Licence", RowKeys.Number);
            _rowsOfInnovation = new(master, 130, "Innovation", RowKeys.Number);
            _rowsOfDevilOrder = new(master, 132, "DevilOrder", RowKeys.Number);
            _rowsOfWarAILearning = new(master, 134, "WarAILearning", RowKeys.Number);
            _rowsOfWarAI = new(master, 136, "WarAI", RowKeys.Number);
            _rowsOfGoldenCubePower = new(master, 138, "GoldenCubePower", RowKeys.Number);
            _rowsOfGoldenCube = new(master, 140, "GoldenCube", RowKeys.Number);
            _rowsOfArtifact = new(master, 142, "Artifact", RowKeys.Number);
            _rowsOfDimensionalGear = new(master, 144, "DimensionalGear", RowKeys.Number);
            _rowsOfDropControl = new(master, 146, "DropControl", RowKeys.Number);
            _rowsOfTruthTree = new(master, 148, "TruthTree", RowKeys.Number);
            _rowsOfMeditation = new(master, 150, "Meditation", RowKeys.Number);
            _rowsOfEnlighten = new(master, 152, "Enlighten", RowKeys.Number);
            _rowsOfTruthPath = new(master, 154, "TruthPath", RowKeys.Number);
            _rowsOfTruthUpgrade = new(master, 156, "TruthUpgrade", RowKeys.Number);
            _rowsOfAscension = new(master, 158, "Ascension", RowKeys.Number);
            _rowsOfEternityCube = new(master, 160, "EternityCube", RowKeys.Number);
            _rowsOfExploration = new(master, 162, "Exploration", RowKeys.Number);
            _rowsOfDimensionTech = new(master, 164, "DimensionTech", RowKeys.Number);
            _rowsOfDimensionMilestone = new(master, 166, "DimensionMilestone", RowKeys.Number);
            _rowsOfDimensionDiveObjective = new(master, 168, "DimensionDiveObjective", RowKeys.Number);
            _rowsOfDimensionDiveSpecialMission = new(master, 170, "DimensionDiveSpecialMission", RowKeys.Number);
            _rowsOfRevelation = new(master, 172, "Revelation", RowKeys.Number);
            _rowsOfDestiny = new(master, 174, "Destiny", RowKeys.Number);
            _rowsOfQuantumUpgrade = new(master, 176, "QuantumUpgrade", RowKeys.Number);
            _rowsOfNetworkHub = new(master, 178, "NetworkHub", RowKeys.Number);
            _rowsOfAshUpgrade = new(master, 180, "AshUpgrade", RowKeys.Number);
            _rowsOfModeScience = new(master, 182, "ModeScience", RowKeys.Number);
            _rowsOfModeDimension = new(master, 184, "ModeDimension", RowKeys.Number);
            _rowsOfForge = new(master, 186, "Forge", RowKeys.Number);
            _rowsOfForgeRecipe = new(master, 188, "ForgeRecipe", RowKeys.Number);
            // Built from the offset alone, with neither a table name nor a key kind, unlike
            // ForgeRecipe before it.
            _rowsOfForgeRecipeSource = new(master, 190);
            _rowsOfMission = new(master, 192, "Mission", RowKeys.Number);
            // Has no key because an id can repeat: M groups these rows by Id in MissionStages, and
            // GetMissionStage then searches the rows of one mission for the stage.
            _rowsOfMissionStage = new(master, 194);
            _rowsOfItem = new(master, 196, "Item", RowKeys.Number);
            _rowsOfItemStat = new(master, 198);
            _rowsOfSpecialBuff = new(master, 200, "SpecialBuff", RowKeys.Number);
            _rowsOfSystemAssist = new(master, 202, "SystemAssist", RowKeys.Number);
            _rowsOfProfile = new(master, 204, "Profile", RowKeys.Number);
            // Keyed by text: M._OnLoad stores the Id of these rows as a string, under their
            // numeric EventId.
            _rowsOfMainEvent = new(master, 206, "MainEvent", RowKeys.Text);
            _rowsOfBuffEvent = new(master, 208, "BuffEvent", RowKeys.Text);
            _rowsOfMiningEvent = new(master, 210, "MiningEvent", RowKeys.Number);
            // Has no key either; M.ShopRows groups these rows by ShopId, so one shop can span many
            // rows.
            _rowsOfShop = new(master, 212);
            _rowsOfProduct = new(master, 214, "Product", RowKeys.Text);
            _rowsOfReward = new(master, 216);
            _rowsOfMembership = new(master, 218, "Membership", RowKeys.Text);
            _rowsOfMembershipStat = new(master, 220);
            _rowsOfGacha = new(master, 222);
            _rowsOfGachaReward = new(master, 224);
            _rowsOfMileage = new(master, 226, "Mileage", RowKeys.Number);
            // Field 112, as 4 + 2 × 112 = 228. A field added at the end of the schema table leaves
            // the earlier offsets as they are, while one inserted in the middle without explicit
            // ids shifts those after it.
            _rowsOfTutorial = new(master, 228, "Tutorial", RowKeys.Number);
        }
    }
}
