/*
 * Turns the config tables into lists, groups and maps that the rest of the program can look things
 * up in. The helpers, such as `group` and `map`, take a table and a key and return a builder; no
 * table is read until that builder is called with a `Source`. `CachedLookups` calls each builder
 * when its member is first read and keeps the result, so tables that are replaced later don't
 * change an index already built. Key order and the order within groups follow from `rowsOf`, which
 * nearly all builders go through.
 */
import type { Row, TableName, Tables } from '#model/db.ts'
import type { Num } from '#types'

/** What an index is built from. */
export interface Source {
  /**
   * Must be filled before an index is first read: `rowsOf` hands the table to Object.values, which
   * throws on undefined.
   */
  data: Tables
}

/**
 * A key that no row has gives undefined, not an empty array, so readers need a fallback of their
 * own, as `getStoreRankingReward` has.
 */
export type Groups<R> = Record<string, R[]>
type Column<K extends TableName> = keyof Row<K> & string
/** A column, two of them joined, or what a function makes of the row. */
type Key<K extends TableName> = Column<K> | [Column<K>, Column<K>] | ((row: Row<K>) => Num | undefined)
/**
 * Only the truth of the result counts, so a test may return a column as it is: `row =>
 * row.circulate` drops the rows where it is 0 or empty text.
 */
type Test<K extends TableName> = (row: Row<K>) => unknown

// Keys compare by their text, as names of an object do. Without a prototype only real keys are found.
const empty = <T>(): Record<string, T> => Object.create(null)

/** The rows in ascending id order: that is how an object's whole-number names are walked. */
function rowsOf<K extends TableName>({ data }: Source, table: K): Row<K>[] {
  // The array is new at each call but the rows are the table's own objects. Changing a row through
  // one index changes it for the others too.
  return Object.values(data[table])
}

function keyOf<K extends TableName>(row: Row<K>, key: Key<K>): string {
  // A row for which the function gives undefined isn't dropped; it is filed under the text
  // 'undefined'.
  if (typeof key === 'function') return String(key(row))
  // Two columns are joined by a hyphen, so heroId 1001 with atlasLv 3 becomes '1001-3'. Readers
  // have to build the same text, in the same column order, as `heroStarUp` does for `starUp`.
  return typeof key === 'string' ? String(row[key]) : `${row[key[0]]}-${row[key[1]]}`
}

/**
 * Rows keep their given order within a group, and a group exists only once a row has been put in
 * it.
 */
function grouped<R>(rows: R[], key: (row: R) => string): Groups<R> {
  const groups = empty<R[]>()
  for (const row of rows) {
    const at = key(row)
    const group = groups[at]
    if (group) group.push(row)
    else groups[at] = [row]
  }
  return groups
}

/** All rows. */
function list<K extends TableName>(table: K) {
  return (db: Source): Row<K>[] => rowsOf(db, table)
}

/** One column of all rows. */
function column<K extends TableName, C extends keyof Row<K>>(table: K, name: C) {
  // Values stay in row order and repeats are kept; `atlasHeros` takes the repeats out for itself.
  return (db: Source): Row<K>[C][] => rowsOf(db, table).map(row => row[name])
}

/** Key -> rows. */
function group<K extends TableName>(table: K, key: Key<K>, only?: Test<K>) {
  return (db: Source): Groups<Row<K>> => {
    const rows = rowsOf(db, table)
    // The test runs before grouping, so a key whose rows all fail it has no group at all.
    return grouped(only ? rows.filter(only) : rows, row => keyOf(row, key))
  }
}

/** First key -> second key -> rows. */
function group2<K extends TableName>(table: K, first: Key<K>, second: Key<K>, only?: Test<K>) {
  return (db: Source): Record<string, Groups<Row<K>>> => {
    const groups = empty<Groups<Row<K>>>()
    // `only` is applied here, at the first level, so the second grouping sees just the rows that
    // passed. A `TaskDB` row with typeTask 4 and largeGroup 2 ends up under groups['4']['2'].
    for (const [key, rows] of Object.entries(group(table, first, only)(db))) {
      groups[key] = grouped(rows, row => keyOf(row, second))
    }
    return groups
  }
}

/** Key -> row. Of several rows with one key the last stays, or the first where that is said. */
function map<K extends TableName>(table: K, key: Key<K>, only?: Test<K>, stays: 'first' | 'last' = 'last') {
  return (db: Source): Record<string, Row<K>> => {
    const found = empty<Row<K>>()
    for (const row of rowsOf(db, table)) {
      if (only && !only(row)) continue
      const at = keyOf(row, key)
      // As rows come in ascending id, 'first' keeps the lowest id and 'last' the highest. If rows
      // 1, 2 and 3 have the keys 1, 1 and 2, 'first' gives row 1 for key 1 and 'last' gives row 2;
      // key 2 gives row 3 either way.
      if (stays === 'last' || !found[at]) found[at] = row
    }
    return found
  }
}

/** An operation: key -> rows. */
function lookup<K extends TableName>(table: K, key: Key<K>) {
  return (db: Source) => {
    // Grouped once, when the member is first read. What is kept is the function below, so later
    // calls cost one property read, and an unknown key gives undefined.
    const groups = group(table, key)(db)
    return (wanted: Num): Row<K>[] | undefined => groups[wanted]
  }
}

/** An operation: activity -> its rows by stage. */
function stages<K extends TableName>(table: K, activity: Key<K>, stage: Key<K>) {
  return (db: Source) => {
    const groups = group2(table, activity, stage)(db)
    return (id: Num): Groups<Row<K>> => {
      const found = groups[id] ?? empty()
      // An activity without rows gets an empty record that is stored, so callers can go straight
      // on to a stage and repeated calls return the same object. The stage itself can still be
      // undefined.
      groups[id] = found
      return found
    }
  }
}

/** Rows of some events carry their activity's id as the first digits of their own: first digits -> rows. */
function byHead<K extends TableName>(table: K, id: Column<K>, digits: number) {
  // With 5 digits, a row id of 1200103 is filed under '12001'. An id shorter than that is its own
  // key, so the number of digits has to fit the ids of the table.
  return group(table, row => String(row[id]).slice(0, digits))
}

/**
 * The Set keeps each hero once, at its first place in the atlas. `herolist` follows that order and
 * skips ids that have no `RoleDB` row.
 */
const atlasHeros = (db: Source): number[] => [...new Set(column('atlasDB', 'heroId')(db))]
const herolist = (db: Source) => atlasHeros(db).flatMap(id => db.data.RoleDB[id] ?? [])
/** An empty column can hold one empty entry. */
const hasBox = (row: Row<'ThreadCheckpointsDB'>) => String(row.boxReward[0] ?? '') !== ''

/** The steps of the heroes' stars: the first that gives each level of the two skills, and each by its two stars. */
export const roleStarIndexes = (db: Source) => ({
  roleStarSkill1Up: map('RoleStarUpDB', row => row.skillLv[0], undefined, 'first')(db),
  roleStarSkill2Up: map('RoleStarUpDB', row => row.skillLv[1], undefined, 'first')(db),
  starUp: map('RoleStarUpDB', ['InitialStar', 'currentStar'])(db),
})

/** Every other index over the config tables, by its name as a member of `DBMgr`. Each is built at its first use and kept. */
export const indexes = {
  taskThreadList: list('TaskThreadDB'),
  secretareas: list('SecretareaDB'),
  heads: list('HeadsDB'),
  headFrames: list('HeadsFrameDB'),
  headsTitle: list('HeadsTitleDB'),
  headsModel: list('HeadsModelDB'),
  moneytopups: list('MoneytopupDB'),
  tiandaoTaskArr: list('TiandaoTaskDB'),
  formationsArr: list('FormationsDB'),
  signLnDailyArr: list('SignInDailyDB'),
  escortRankRewardArr: list('EscortrankingDB'),
  rewardTotalArr: list('RewardTotalDB'),
  chaosLabyrubthCopyArr: list('ChaosLabyrinthCopyDB'),
  functionPreviewArr: list('FunctionPreviewDB'),
  racePagodaArr: list('RacePagodaDB'),
  gubaoSuiteArr: list('GubaoSuiteDB'),
  activeGuBaoStarUpArr: list('ActiveGubaoStarUpDB'),
  gmArr: list('GMDB'),
  guildBossDataArr: list('GuildCopyDB'),
  creaturLvupDataArr: list('CreaturlvupDB'),
  creaturAptitudeArr: list('CreaturaptitudeDB'),
  activeGuBaoRows: list('ActiveGubaoDB'),

  checkpointIds: column('ThreadCheckpointsDB', 'id'),
  guixuChapterIds: column('GuixuChapterDB', 'id'),
  creaturOrderupLvArr: column('CreaturOrderupDB', 'id'),
  racePagodaIdsArr: column('RacePagodaDB', 'pagodaId'),
  funPrewViewFunIds: column('FunctionPreviewDB', 'functionID'),
  atlasHeros,
  herolist,

  secretareaReward: group('SecretareaRewardDB', 'SecretareaID'),
  guildcopyrewards: group('GuildCopyRewardDB', 'copyId'),
  aureoles: group('aureoleDB', 'type'),
  names: group('NameDB', 'type'),
  copyEverydays: group('CopyEverydayCheckpointsDB', 'copyEverydayId'),
  shopType: group('ShopDB', 'shopId'),
  taskType: group('TaskDB', 'typeTask'),
  achievementTaskGroup: group('TaskDB', 'largeGroup', row => row.typeTask === 4 && row.largeGroup > 0),
  guildTask: group('TaskDB', 'largeGroup', row => row.typeTask === 21 && row.largeGroup > 0),
  checkpoints: group('ThreadCheckpointsDB', 'chapterId'),
  checkpointbyplot: group('ThreadCheckpointsDB', 'plotPoint'),
  // One flat array in id order, unlike the groups around it.
  checkpointrewards: (db: Source) => rowsOf(db, 'ThreadCheckpointsDB').filter(hasBox),
  paintings: group('PaintingDB', 'paintingID'),
  PaintingMap: group('PaintingDB', 'paintType'),
  /** Kind 4 is never listed, but its occupation has a list all the same. */
  occupationSkills: (db: Source) => {
    const groups = group('OccupationSkillsDB', 'occupation')(db)
    // Filtering comes after grouping on purpose: passed to `group` as its test, it would leave no
    // key for an occupation with rows of kind 4 alone. Here such an occupation keeps an empty
    // list.
    for (const [key, rows] of Object.entries(groups)) groups[key] = rows.filter(row => row.type !== 4)
    return groups
  },
  equipCompose: group('EquipDB', 'type', row => row.composeItemsID.length > 1),
  fightguides: group('FightguideDB', 'checkpoint'),
  teachTollgates: group('TeachTollgateDB', 'group'),
  totems: group('TotemsUpDB', 'totemsID'),
  callTypes: group('CallDB', 'cardType'),
  activityparameter1Map: group('activityDB', 'parameter1'),
  activityTemplateMap: group('activityDB', 'activityId'),
  activityTypeMap: group('activityDB', 'activityId'),
  activetyLoopCirculateMap: group('activityDB', 'circulate', row => row.circulate),
  activityGuixuLevelMap: group('ActivityGuixuLevelDB', 'activityId'),
  expeditionNodeMap: group('ExpeditionNodeDB', 'mapId'),
  guildSkillMap: group('GuildSkillDB', 'unlockLv'),
  creaturTalentMap: group('CreatursTalentDB', 'quality'),
  creaturRaceMap: group('CreaturroleDB', 'group'),
  creaturStarUpMap: group('CreaturStarupDB', 'type'),
  creaturCollectingMap: group('CreaturCollectingDB', 'group'),
  strongholdLevelMap: group('strongholdLevelDB', 'strongholdId'),
  activityFundMap: group('ActivityFundDB', 'activity'),
  activityGuiXuFundMap: group('ActivityGuixuFundDB', 'activity'),
  activityMonthCardMap: group('ActivityMonthlyCardDB', 'activity'),
  heroWarOrderMap: group('HeroWarOrderDB', 'activity'),
  heroWarOrderTaskMap: group('HeroWarOrderTaskDB', 'activity'),
  occupationAttributePillMap: group('AttributePillDB', 'type'),
  payGiftPackTypeMap: group('packageDB', 'type'),
  payGiftPackActMap: group('packageDB', 'getActivityId'),
  formationsStageMap: group('FormationsStageDB', 'type'),
  recommendTeamMap: group('RecommendTeamDB', 'page'),
  recommendTeamRewardMap: group('RecommendTeamRewardDB', 'page'),
  SoulCastQualityMap: group('SoulCastDB', 'quality'),
  chaosLabyrinthBossInfoMap: group('ChaosLabyrinthBossInfoDB', 'copy'),
  chaosLabyrinthCopyRewardMap: group('ChaosLabyrinthCopyRewardDB', 'copy'),
  chaosLabyrinthGroupRankRewardMap: group('ChaosLabyrinthGroupRankRewardDB', 'copy'),
  chaosLabyrinthRankRewardMap: group('ChaosLabyrinthRankRewardDB', 'copy'),
  daoyunRankRewardMap: group('DaoYunSecretRealmRankRewardDB', 'copy'),
  callActivityMap: group('activityCallDB', 'activity'),
  chargemanageMap: group('RechargemanageDB', 'type'),
  treasureHuntingStoreyActivityMap: group('TreasureHuntingStoreyDB', 'activity'),
  treasureHuntingProbabilityMap: group('TreasureHuntingProbabilityDB', 'activity'),
  raceChapterMap: group('RaceChapterDB', 'pagodaId'),
  raceBossRewardMap: group('RaceBossRewardDB', 'pagodaId'),
  heroRacialTypeMap: (db: Source) => {
    // Starts from `herolist`, so heroes outside the atlas don't appear, and each group is in atlas
    // order rather than by id.
    const heroes = herolist(db).filter(row => row.objectType === 1)
    return grouped(heroes, row => String(row.racialType))
  },
  raceTotemAttrMap: group('RaceTotemAttributeDB', 'type'),
  gubaoStarUpQualityMap: group('GubaoStarUpDB', 'quality'),
  StoreRankingRewardsActMap: group('StoreRankingRewardsDB', 'getactivityId'),
  auctionMap: group('AuctionDB', 'type'),
  treasurePotMap: group('TreasurePotDB', 'issue'),
  accumulatedRechargeTimeMap: group('accumulatedRechargeTimeDB', 'activityType'),
  activityShopMap: group('activityShopDB', 'getActivityId'),
  activityLaxinMap: group('activityLaxinDB', 'activity'),
  gubaoTypeMap: group('GubaoDB', 'type'),
  ascendingStarActyMap: byHead('AscendingStarDB', 'rewardID', 5),
  newHeroActySignMap: byHead('newHeroActivitySignDB', 'id', 5),
  newHeroActyWeekMap: byHead('newHeroActivityWeekDB', 'ID', 4),
  newHeroActyTrialMap: byHead('newHeroActivityTrialDB', 'id', 5),
  newHeroActyTrialAddMap: byHead('newHeroActivityTrialAddDB', 'ID', 5),
  newHeroActyMoney: byHead('newHeroActivityMoneyDB', 'id', 5),

  secretareaGroup: group2('SecretareaCheckpointsDB', 'group', 'type'),
  taskTypeGroup: group2('TaskDB', 'typeTask', 'largeGroup', row => row.largeGroup),
  WorldDispatchMap: group2('WorldDispatchDB', 'group', 'time'),
  worldBossBuffTypeMap: group2('WorldBossBuffDB', 'stage', 'day'),
  storeGradesActMap: group2('StoreGradesDB', 'getActivityId', 'wheel'),

  atlasHero: map('atlasDB', ['heroId', 'atlasLv']),
  equipItem: map(
    'itemsDB',
    row => row.param[0],
    row => row.type === 8,
  ),
  shopAuto: map(
    'ShopDB',
    row => row.commodity[0]?.[0],
    row => row.shopId === 0,
  ),
  alloccupationSkills: (db: Source) => {
    const found = empty<Row<'OccupationSkillsDB'>>()
    for (const row of rowsOf(db, 'OccupationSkillsDB')) {
      // One row is found by its own id and by the ids in both skill columns: a row 10 with skillID
      // [101, 102] and levelupskillID [201] answers to 10, 101, 102 and 201. Where two rows share
      // an id, the later one replaces the earlier.
      for (const id of [row.id, ...row.skillID, ...row.levelupskillID]) found[id] = row
    }
    return found
  },
  racialTypes: map('CallDB', 'racialType'),
  soulVesselByLv: map('SoulVesselDB', ['type', 'level']),
  soulVesselMaxLv: (db: Source) => {
    const highest = empty<number>()
    // Doesn't rely on the order of levels: 1, 5, 3 for a type gives 5. A type without rows has no
    // entry.
    for (const { type, level } of rowsOf(db, 'SoulVesselDB')) highest[type] = Math.max(highest[type] ?? 0, level)
    return highest
  },
  creaturAptitudeMap: map('CreaturaptitudeDB', 'quality', undefined, 'first'),
  sageRobotOrderMap: map('SageRobotsDB', 'sageId', undefined, 'first'),
  funUnlockMap: map('FunctionUnlockDB', 'id', row => row.entryTag > 0),

  soulQualtyEnhancement: lookup('SoulEnhancementDB', 'quality'),
  worldBossList: lookup('WorldBOSSDB', 'act_id'),
  worldBossDamageRewardList: lookup('WorldBossDamageRewardsDB', 'act_id'),
  worldBossDamageServerRewardList: lookup('WorldBossDamageServerRewardsDB', 'act_id'),
  // `stage` of these two holds the activity.
  worldBossRankRewardActList: lookup('WorldBossRankingRewardsDB', 'stage'),
  worldBossGroupRankingRewardList: lookup('WorldBossGroupRankingRewardsDB', 'stage'),
  HangLines: (db: Source) => {
    // The thousands and the last digit make the key, and the digits between are ignored: 12003 and
    // 12013 both give '12-3', so they share a group.
    const step = (id: number) => `${Math.trunc(id / 1000)}-${id % 10}`
    const groups = group('HangLineDB', row => step(row.gearPositionid))(db)
    return (chapter: Num, of: Num): Row<'HangLineDB'>[] | undefined => groups[`${chapter}-${of}`]
  },
  // The member is a function without parameters that returns all groups by circle, the same object
  // at each call; the caller picks the circle from it.
  treasureHuntingMap: (db: Source) => {
    const groups = group('TreasureHuntingDB', 'circle')(db)
    return () => groups
  },
  activityFundStageMap: stages('ActivityFundDB', 'activity', 'stage'),
  activityGuiXuFundStageMap: stages('ActivityGuixuFundDB', 'activity', 'stage'),
  callActivityWheelMap: stages('activityCallDB', 'activity', 'wheel'),

  // Counts rows and doesn't look at ids: with chapters 1, 2 and 4 it gives 3.
  chapterMax: (db: Source) => rowsOf(db, 'ThreadChapterDB').length,
  // The last row has the highest id, because rows come in ascending order. An empty table gives 0.
  epicexploitMax: (db: Source) => rowsOf(db, 'EpicExploitDB').at(-1)?.id ?? 0,
}
