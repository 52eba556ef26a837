/*
 * Checks how SaveContainer turns stored JSON into a usable save and back: the key order, the
 * defaults, the repair of unreadable values and the migrations of old versions. Most tests build a
 * container from JSON, which reads and repairs it in the constructor, and then compare what
 * GetJSON writes. PlayedGame supplies a well-filled save, Places and Replace put hostile values
 * into it one at a time, and LookEverythingUp uses the result as a game would. Show picks the
 * members to compare, and a missing one appears as empty text.
 */
using System.Text.Json.Nodes;

namespace Torvel.Tests;

public sealed class SaveContainerTests : GameTestFixture
{
    /// <summary>Players' saves hold these: keys are only ever appended.</summary>
    private const string ReleasedKeys = """
        V# VO# PID# FLD# TPT# SID# SPT# SSD# PIP# SIP# N? S? M? RO? UPGa EQAa OEa EEIa POAa INAa POTa UPOa ACHa BTOa
        ARLa ACSa DISa UOFa TUIa PMDp UDVe BARe BIHe BHe MARe MIHe MHe MLe To TSo TTo TCo Tm WTm TVm CVm RDm RSm RIm
        RTm ENLb CHLb BLb MBLb WLb MOLb MTSSSc SMTSCc BIGIc FSMSc SMSIIc SMSCIc Cd MCd Dd Sd Td LTId CGNDd POUd
        PORSd PORACd PORCDd LMADd CMDd SMDd BKCEd ERAd SHUd SHAd MPd TRd TRTId MAHLd NKSRd NKIRd CGCCd CGFAOd CEAMd
        EPORd TDSd TSMd KLCd TRUNd TRRTd TREMEDd TRFTd TUTCBd TUTPBd CDSd ATHEd INSd DMSd SMBSd SMBEDd SMBRMd HOUd
        CCHNd LABDd BISd RMTLd RMAd RMTAEd HASEDd HASAd HASId UPGMd HOTBCd BKSLRd SPASId MTTSd BLORTd ORTWSd IDBEDd
        IDBIAd IDBMd TTISd LSBPRd DISCd MSPBd RAAPd SSOAd FLRCd SHDd FFRd MLNDUe EAINe NKRWe PKMLEe GMKLRe MBTOa
        HIARMe UNDRUe D154RCe
        """;

    /// <summary>
    /// JSON texts that are wrong in kind or in range for most members: other types, empty
    /// containers, negative numbers, the largest int, numbers beyond int or even double, and a text
    /// of 100,000 digits. They are kept as text because every use needs a node of its own.
    /// </summary>
    private static readonly string[] HostileValues =
    [
        "null",
        "true",
        "[]",
        "{}",
        "[[], -1]",
        "\"\"",
        "\"x\"",
        "\"-5\"",
        $"\"{new string('9', 100_000)}\"",
        "0",
        "-1",
        "2",
        "2147483647",
        "-1e300",
        "1e300",
        "1e999",
    ];

    [Test]
    public void A_new_game_writes_the_released_keys_in_their_order()
    {
        var released = ReleasedKeys.Split([' ', '\n']);
        // Only the beginning of the structure is compared, so appending a key passes while
        // inserting, renaming or moving one fails.
        Assert.That(SaveContainer.SaveStructureData.SAVE_STRUCTURE.Take(released.Length), Is.EqualTo(released));
        // A new game writes all keys of the structure in order except NKSRd, which is left out.
        Assert.That(
            new SaveContainer(null).GetJSON().Select(member => member.Key),
            Is.EqualTo(SaveContainer.SaveStructureData.SAVE_STRUCTURE.Except(["NKSRd"]))
        );
    }

    [Test]
    public void A_new_game_is_equipped_and_can_buy_the_first_level()
    {
        var save = new SaveContainer(null);
        var json = save.GetJSON();

        // The starting coins are tied to the first price in the balance table, so changing one
        // without the other fails here.
        Assert.That(save.coins, Is.EqualTo(Balance.TorvelUpgradeCostList[0]));
        Assert.That(
            save.playerID,
            Does.Match(@"^\S+ovich\S+ovThe\S+From\S+_[0-9a-f]{32}_\d{4}-\d\d-\d\d \d\d:\d\d:\d\d\.\d{3}$")
        );
        Assert.That(
            Show(json, "UPGa EEIa POTa BTOa MLNDUe Dd D154RCe"),
            Is.EqualTo("""{"0":1,"6":1} {"0":"SW_1","1":"RN_1"} {} [] "-1" "20" -1""")
        );
        Assert.That(
            Show(json["OEa"]!["RN_1"]!["d"]!.AsObject(), "t i st nd"),
            Is.EqualTo("""1 "RN_1" "01" {"e":2,"i":1}""")
        );
    }

    [Test]
    public void A_played_game_reads_back_as_it_was_written()
    {
        var text = Json.Write(PlayedGame().GetJSON());
        var read = new SaveContainer(Json.Parse(text));

        // Comparing the written text, and not single fields, also catches a lost member, a changed
        // order or a number that lost precision on the way.
        Assert.That(Json.Write(read.GetJSON()), Is.EqualTo(text));
        // 7 to the 90th needs 253 bits, far more than a long or the exact range of a double, so it
        // survives only if coins are never passed through either.
        Assert.That(read.coins, Is.EqualTo(BigInteger.Pow(7, 90)));
        Assert.That(read.powerupManagerDataDictionary[PowerupTypes.Fire].AvailableDate, Is.EqualTo(DateTime.MaxValue));
    }

    /// <summary>
    /// Each case gives the stored members, the keys to look at and their expected values. A wrong
    /// kind falls back to the default: the number 500 in Dd gives "20". Numbers may be cut or
    /// clamped: 3.9 gives 3, and 1e9 in MBLb gives 20. In maps and lists only the bad entries go:
    /// in UPGa "x", "99", "01" and the text "7" are dropped, "1" keeps its 5, and the missing "0"
    /// and "6" are added after it. Members that depend on each other give way together, as HASAd
    /// does without a valid HASId.
    /// </summary>
    [TestCase("""{"Dd": 500, "Sd": "7"}""", "Dd Sd", "\"20\" \"7\"")]
    [TestCase("""{"V#": "1.55"}""", "VO#", "\"1.55\"")]
    [TestCase("""{"MCd": 3.9, "BLb": "9", "To": 77, "NKIRd": -1, "S?": 0}""", "MCd BLb To NKIRd S?", "3 1 0 12 true")]
    [TestCase(
        """{"UPGa": {"x": 1, "99": 1, "1": 5, "01": 6, "2": "7"}}""",
        "UPGa UOFa",
        """{"1":5,"0":1,"6":1} {"1":0,"0":0,"6":0}"""
    )]
    [TestCase("""{"UPOa": [3, 0, "4", 5]}""", "UPOa", "[3,5]")]
    [TestCase("""{"EEIa": {"0": "RN_1", "1": "RN_7"}, "EAINe": 99}""", "EEIa EAINe", """{"0":"SW_1","1":"RN_1"} 19""")]
    [TestCase("""{"BTOa": [1, 1], "UPGMd": 7, "Tm": 2, "WTm": 0}""", "BTOa UPGMd Tm", "[] 1 0")]
    [TestCase("""{"MBLb": 1e9, "MOLb": 0, "Sd": "-4"}""", "MBLb MOLb Sd", "20 1 \"0\"")]
    [TestCase("""{"HASAd": true, "HASId": 99}""", "HASAd HASId", "false 0")]
    [TestCase("""{"HASAd": true}""", "HASAd HASId", "false 0")]
    public void What_is_unreadable_gives_way_and_the_rest_is_kept(string stored, string keys, string values) =>
        Assert.That(Show(new SaveContainer(Json.Parse(stored)).GetJSON(), keys), Is.EqualTo(values));

    [Test]
    public void One_damaged_record_costs_none_of_the_others()
    {
        var json = PlayedGame().GetJSON();
        // Three kinds of damage: a text where SW_1 holds another value, a false as an
        // achievement's value, and a booster whose inner type no longer agrees with its key.
        json["OEa"]!["SW_1"]!["d"]!["p"] = "x";
        json["ACHa"]!["2"]!["cv"] = false;
        json["PMDp"]!["0"]!["t"] = 4;
        var save = new SaveContainer(json);

        // SW_1 is lost alone. SW_3, the sword that PlayedGame equips, and the ring stay.
        Assert.That(save.ownedEquipmentDictionary.Keys, Is.EqualTo(["RN_1", "SW_3"]));
        Assert.That(save.achievementsDictionary[AchievementTypes.TapXTimes].CurrentValue, Is.EqualTo((BigInteger)123));
        Assert.That(save.achievementsDictionary, Has.Count.EqualTo(16));
        // Counting only the entries whose key equals their own type shows that the booster stored
        // with the wrong type was replaced, not taken over as it stood.
        Assert.That(
            save.powerupManagerDataDictionary.Where(entry => entry.Key == entry.Value.Type).ToList(),
            Has.Count.EqualTo(9)
        );
        Assert.That(save.powerupManagerDataDictionary[PowerupTypes.Bow].Unlocked);
    }

    /// <summary>
    /// The current version tests the plain reading; "1.0" sends the same hostile values through the
    /// migrations as well.
    /// </summary>
    [TestCase(MainManager.AppVersion)]
    [TestCase("1.0")]
    public void No_value_in_any_place_breaks_a_save(string version)
    {
        var json = PlayedGame().GetJSON();
        json["V#"] = version;
        // The list is completed before the first replacement, because Replace changes the very
        // tree that Places walks through.
        foreach (var place in Places(json).ToList())
        {
            foreach (var text in HostileValues)
            {
                // Parsed anew for each place, since a JsonNode can have only one parent.
                var restore = Replace(place, JsonNode.Parse(text));
                var save = new SaveContainer(json);
                // The tree is made whole again before the next value goes in, so each save has
                // exactly one bad place. The container has already read the JSON in its
                // constructor.
                restore();
                Assert.That(
                    () => LookEverythingUp(save),
                    Throws.Nothing,
                    $"{place.GetPath()} = {text[..Math.Min(text.Length, 12)]}"
                );
            }
        }
    }

    /// <summary>
    /// Each case gives the version, the stored members, the keys to look at and the values after
    /// migration. Versions compare as decimals: 1.5 is later than 1.49, so ARLa.27 is cleared to 0
    /// in a 1.49 save and keeps its 4 in a 1.5 one. Likewise D154RCe becomes 0 from 1.535 but stays
    /// -1 from 1.5395, and also from "one", which is no number. The leading space expected in the
    /// first 1.39 case stands for NKSRd, which that migration removes.
    /// </summary>
    [TestCase("1.15", """{"TUIa": {"7": 3}, "ENLb": 4, "ACSa": {"5": "9"}}""", "TUIa.21 CHLb ACSa.5", "1 4 \"0\"")]
    [TestCase("1.16", """{"ARLa": {"17": 3}, "ENLb": 4}""", "ARLa.17 CHLb", "0 1")]
    [TestCase("1.17", """{"N?": false, "ARLa": {"17": 3}}""", "N? ARLa.17", "true 3")]
    [TestCase("1.19", """{"UPGa": {"0": 0}}""", "UPGa.0", "1")]
    [TestCase("1.21", """{"MCd": 25}""", "MCd", "10")]
    [TestCase("1.23", """{"BLb": 12}""", "DMSd BKSLRd", "true 12")]
    [TestCase("1.24", """{"BLb": 11, "To": 1}""", "MLe GMKLRe", "2 2")]
    [TestCase("1.24", """{"BLb": 11, "To": 3}""", "MLe GMKLRe", "3 1")]
    [TestCase(
        "1.26",
        """{"To": 2, "BKSLRd": 3, "TCo": "50", "HASAd": true, "HASId": 3}""",
        "TTo TCo HASId",
        "\"8\" \"7\" 1"
    )]
    [TestCase("1.28", """{"KLCd": true, "MBLb": 4, "MLe": 1}""", "KLCd", "false")]
    [TestCase("1.33", """{"BARe": true}""", "TTISd", "true")]
    [TestCase("1.34", """{"BLb": 6, "TRFTd": true}""", "TRUNd TUIa.5 TTISd", "true 3 false")]
    [TestCase("1.35", """{"SHUd": true, "CDSd": 1, "TUIa": {"0": 2}}""", "SHDd CDSd TUIa.0", "true 0 0")]
    [TestCase("1.36", """{"WLb": 3, "EEIa": {"2": "AR_1"}}""", "EAINe EEIa", """2 {"1":"RN_1","0":"SW_1"}""")]
    [TestCase("1.39", """{"NKSRd": "5", "MBLb": 1}""", "NKSRd NKRWe.v NKRWe.t", " true 1")]
    [TestCase("1.39", """{"NKSRd": "5", "MBLb": 2}""", "NKRWe.v NKRWe.t", "true 0")]
    [TestCase("1.49", """{"ARLa": {"27": 4}, "TUIa": {"23": 1}}""", "ARLa.27 TUIa.23", "0 2")]
    [TestCase(
        "1.5",
        """{"NKSRd": "5", "ARLa": {"27": 4}, "MBLb": 3, "MLe": 2}""",
        "NKSRd ARLa.27 GMKLRe",
        "\"5\" 4 12"
    )]
    [TestCase(
        "1.535",
        """{"WLb": 3, "UPGa": {"0": 9, "20": 4}, "BIGIc": 2}""",
        "UPGa D154RCe BIGIc",
        """{"0":9,"6":2,"7":2,"8":1} 0 2"""
    )]
    [TestCase("1.5395", """{"WLb": 3}""", "D154RCe", "-1")]
    [TestCase("one", """{"WLb": 3}""", "D154RCe", "-1")]
    public void An_old_save_passes_the_migrations_from_its_version_on(
        string version,
        string stored,
        string keys,
        string values
    )
    {
        var json = Json.Parse(stored)!;
        json["V#"] = version;
        Assert.That(Show(new SaveContainer(json).GetJSON(), keys), Is.EqualTo(values));
    }

    [Test]
    public void An_old_save_keeps_its_ring_under_the_catalogues_name_but_not_its_swords_and_armor()
    {
        var json = PlayedGame().GetJSON();
        json["V#"] = "1.36";
        json["OEa"]!["RN_1"]!["d"]!["n"] = "Old ring";
        // With its name data gone as well, the ring can get a name only from the catalogue.
        json["OEa"]!["RN_1"]!["d"]!["nd"] = null;
        json["OEa"]!["SW_1"]!["d"]!["t"] = (int)EquipmentTypes.Armor_DEPRECATED;
        var owned = new SaveContainer(json).ownedEquipmentDictionary;

        // SW_3 is gone. SW_1 comes after the ring because it was dropped with its old type and
        // then given again as the starting sword, which the next check confirms by its type.
        Assert.That(owned.Keys, Is.EqualTo(["RN_1", "SW_1"]));
        Assert.That(owned["SW_1"].Data.Type, Is.EqualTo(EquipmentTypes.Swords));
        Assert.That(
            owned["RN_1"].Data.NameData.GetName(),
            Is.EqualTo(Root.RingsDataDictionary["RN_1"].NameData.GetName())
        );
    }

    [Test]
    public void An_old_running_booster_takes_the_factor_of_the_weeks_product()
    {
        // The save has a running booster but no factor, so the factor has to be filled in by the
        // migration; 1 would mean no boost.
        var save = new SaveContainer(Json.Parse("""{"V#": "1.37", "IDBIAd": true}"""));
        Assert.That(save.iapDamageBoosterMultiplier, Is.GreaterThan(1));
    }

    /// <summary>
    /// A new save with values off their defaults in many kinds of member, so that reading back and
    /// damaging it reach maps, lists, dates, big numbers and nested records.
    /// </summary>
    private static SaveContainer PlayedGame()
    {
        // The bracketed initializers add to the dictionaries that the constructor filled and don't
        // replace them. RN_1 and SW_1 are therefore still owned beside SW_3, which other tests
        // rely on.
        var save = new SaveContainer(null)
        {
            coins = BigInteger.Pow(7, 90),
            totalPlayTime = 12345.678,
            distanceCounter = 0.1f,
            soundsEnabled = false,
            newKingdomSkullsReward_deprecated = 5,
            activeMissionTargetType = MissionData.TargetTypes.Monsters,
            megabossTypesOrderList = [.. Enumerable.Range(1, TOTAL_MEGABOSSES).Reverse()],
            usedPotionsList = [PotionTypes.FirePotion],
            potionTimeoutsDictionary = { [PotionTypes.FirePotion] = 17 },
            ownedEquipmentDictionary = { ["SW_3"] = new(Time.UtcNow, Root.SwordsDataDictionary["SW_3"].Copy()) },
            equippedEquipmentIDsDictionary = { [EquipmentTypes.Swords] = "SW_3" },
            facebookFriendRewardsDictionary = { ["friend"] = new("friend", 3, Time.UtcNow) },
        };
        save.powerupManagerDataDictionary[PowerupTypes.Bow] = new(
            PowerupTypes.Bow,
            true,
            PowerupManager.PowerupStates.Using,
            2.3f,
            Time.UtcNow
        );
        save.achievementsDictionary[AchievementTypes.TapXTimes].IncrementValue(123);
        save.nextKingdomReward.GenerateForReborn(2, 6, potionsAreAvailable: true);
        return save;
    }

    /// <summary>What a starting game does with a save.</summary>
    private static void LookEverythingUp(SaveContainer save)
    {
        Json.Write(save.GetJSON());
        save.currentChapterName.GetName();
        // AddDays throws when the result leaves the range of DateTime, so a stored date too close
        // to either end would fail here, as would a play time too long for a TimeSpan below.
        save.lastMissionAssignDate.AddDays(1);
        save.horseSpeedUpExpireDate.AddDays(-1);
        TimeSpan.FromSeconds(save.totalPlayTime);
        Balance.GetBossUnlocksDictionary(GetActualMegabossLevel(save.worldLevel, save.megaBossLevel));
        // The indexer throws unless the stored index lies within the list.
        _ = Root.ArmorDataList[save.equippedArmorIndex];
        // An upgrade has to stand at least one level above its offset, and each upgrade with a
        // level needs an offset too, or the lookup throws.
        foreach (var (upgrade, level) in save.upgradeLevelsDictionary)
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(level - save.upgradeOffsetsDictionary[upgrade]);
        // Each equipped id must also be owned; the indexer throws on one that isn't.
        foreach (var id in save.equippedEquipmentIDsDictionary.Values)
            save.ownedEquipmentDictionary[id].Data.NameData.GetName();
        foreach (var achievement in save.achievementsDictionary.Values)
            achievement.GetTargetString();
    }

    /// <summary>
    /// Every member of the save, and within them the first two entries at each depth of a map or list.
    /// </summary>
    private static IEnumerable<JsonNode> Places(JsonNode node)
    {
        // Members whose key is made of digits only are taken as map entries, and just the first
        // two are visited to keep the number of combinations down. Named members, and ids such as
        // "SW_1", are all visited. Values without children end the recursion.
        var children = node switch
        {
            JsonObject json => json.Where((member, index) => index < 2 || !member.Key.All(char.IsDigit))
                .Select(member => member.Value!),
            JsonArray array => array.Take(2).OfType<JsonNode>(),
            _ => [],
        };
        // A node comes before its own children, so a whole map is replaced as well as the entries
        // in it. The root is never returned, which Replace depends on.
        return children.SelectMany(child => Places(child).Prepend(child));
    }

    /// <returns>What puts the old value back.</returns>
    private static Action Replace(JsonNode place, JsonNode? value)
    {
        var parent = place.Parent!;
        // The position is found while the node is still attached, because a replaced node has lost
        // its parent and could no longer tell. Writing by position also keeps the order of the
        // members.
        var index = parent is JsonObject json ? json.IndexOf(place.GetPropertyName()) : place.GetElementIndex();
        parent[index] = value;
        // Puts back the same node, not a copy, so the places collected from inside it stay part of
        // the tree.
        return () => parent[index] = place;
    }

    /// <summary>The values of some keys as JSON, with spaces between them. "A.b" is the member b of A.</summary>
    private static string Show(JsonObject json, string keys) =>
        string.Join(
            ' ',
            keys.Split(' ')
                .Select(key => key.Split('.').Aggregate((JsonNode?)json, (node, name) => node?[name])?.ToJsonString())
        );
}
