/*
 * Makes the data that starts a fight in each battle mode, without going through the feature that
 * would normally supply it. Every entry of `stages` is a function, so table rows are read only
 * when a fight is asked for, and each call returns a new outer object. Many entries spread a table
 * row first and the shared `stage` or `bossStage` after it, so the shared values win over the
 * row's. Rival heroes come from one list wherever a mode needs an opposing team.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type * as modes from '#model/scene/modes.ts'
import type { ModeField } from '#model/scene/orderedMode.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'

// What each mode's feature hands to the battle, as small as it can be.

/** A wave of plain monsters, and one of a boss alone. */
export const WAVE = 1011
export const BOSS_WAVE = 1012
const RIVAL_HEROES = [1002, 1003]

/**
 * Spreading this copies only the top level: the wave array is the same one in every fight built
 * from it, so a change to it would reach the others.
 */
const stage = { id: 7, monsterWaveID: [WAVE], time: 60, sceneImage: 'bg0', sceneSoundID: 2002 }
const bossStage = { ...stage, monsterWaveID: [BOSS_WAVE] }
/**
 * The same sound as in `stage`, but as a list, for modes whose field has that type; it has to be
 * spread after `stage` to replace the plain number.
 */
const tunes = { sceneSoundID: [2002] }

const hero = (roleId: number) => ({ roleId, lv: 1, starLv: 1, realmLv: 0, spSkillId: 0 })

/**
 * A function rather than a constant, so that the three teams of `multipvp` are separate objects.
 * The hero list becomes the string "1002,1003", and the leader is one of those two.
 */
function rivalTeam(): RivalTeamData {
  return {
    team: { teamHeroIdList: RIVAL_HEROES.join(','), leaderHeroId: 1003 },
    heroMap: Object.fromEntries(RIVAL_HEROES.map(id => [id, hero(id)])),
    weaponMap: {},
    weaponRefitMap: {},
  }
}

/**
 * The `satisfies` at the end makes a mode field without an entry a type error, `testModel`
 * excepted, and still keeps each entry's own return type.
 */
export const stages = {
  pvp: (): modes.ArenaFight => ({ base: { rivalId: 55 }, data: rivalTeam(), enemyFight: 1, currRank: 9 }),
  multipvp: (): modes.CompetitionFight => ({
    base: { rivalId: 55 },
    data: { multiStartChallengeResultList: [rivalTeam(), rivalTeam(), rivalTeam()] },
    fights: [1, 1, 1],
  }),
  // The row's `id`, like its other fields that `stage` also has, gives way to the shared value,
  // here 7. A missing row would spread to nothing without an error.
  escort: (): modes.EscortFight => ({
    ...DBMgr.data.EscortDB[1]!,
    ...stage,
    name: '商船',
    uId: 55,
    data: rivalTeam(),
  }),
  // The rival heroes appear twice in `data`: as a comma string inside `team`, and as an array of
  // numbers in `heroids`.
  sage: (): modes.SageFight => ({
    name: '圣位',
    base: {
      ...stage,
      sageId: 1,
      hero: [],
      skillId: [],
      gubaoId: 0,
      FirstDifficulty: 0,
      LastDifficulty: 0,
      battlePower: 1,
      powerVerity: 0,
    },
    data: { ...rivalTeam(), heroids: RIVAL_HEROES },
    point: 3,
    isCrossServer: false,
  }),
  guildDuel: (): modes.GuildDuelFight => ({
    ...rivalTeam(),
    rivalId: 55,
    starNum: 2,
    extort: 0,
    addRate: {},
    time: 60,
  }),
  guixu: (): modes.TowerFight => ({ ...DBMgr.data.GuixuChapterDB[1001]! }),
  raceTower: (): modes.RaceTowerFight => ({ ...DBMgr.data.RaceChapterDB[301001]! }),
  kunlun: (): modes.KunlunFight => ({ ...DBMgr.data.KunLunDengXianRewardDB[110]!, ...stage, BattlePower: 1 }),
  copy: (): modes.DailyFight => ({
    ...stage,
    ...tunes,
    copyEverydayId: 1,
    name: '灵石矿',
    battlePower: 1,
    unlocking: 0,
    unlockType: 0,
    unlockPar: 0,
    firstClearanceReward: [],
    clearanceReward: [],
    MonsterinFormation: [],
    wintype: [0],
    RefreshMonster: [0],
    scenebuff: [],
    rankstext: '',
  }),
  chaosLabyrinth: (): modes.LabyrinthFight => ({ ...DBMgr.data.ChaosLabyrinthCopyRewardDB[101]!, enterName: '迷宫' }),
  // The wave is set last, so the boss replaces whatever wave the checkpoint row names.
  hundun: (): modes.SecretAreaFight => ({
    ...DBMgr.data.SecretareaCheckpointsDB[2305]!,
    ...tunes,
    citiao: [],
    monster: DBMgr.data.SecretareaMonsterDB[23050]!,
    monsterWaveID: [BOSS_WAVE],
  }),
  // Takes whichever event comes first in the table, so no particular id has to exist, but the
  // table can't be empty.
  penglaixianjing: (): modes.ExpeditionFight => ({
    sceneImage: 'bg0',
    event: Object.values(DBMgr.data.ExpeditionEventDB)[0]!,
    data: { nodeId: 1, monsterMap: Object.fromEntries(RIVAL_HEROES.map(id => [id, hero(id)])) },
    team: [],
    gubao: 0,
  }),
  daoyun: (): modes.RealmBossFight => ({
    ...DBMgr.data.DaoYunSecretRealmRewardDB[102]!,
    ...bossStage,
    BattlePower: 1,
    hp: 999,
  }),
  ActivityWorldBoss: (): modes.WorldBossFight => ({
    base: { ...DBMgr.data.WorldBOSSDB[53611]!, ...bossStage, act_id: 0, CompesitionLv: [], CompesitionBuff: [] },
    buffId: 0,
    damage: 0,
    isBossMultiType: false,
  }),
  guildBoss: (): modes.GuildBossFight => ({ ...DBMgr.data.GuildCopyDB[55301]!, ...bossStage, isNewRocord: 10 }),
  trial: (): modes.HeroTrialFight => ({
    ...bossStage,
    mons: '',
    name: '',
    bossTages: [],
    heroId: [],
    heroTages: [],
    target: [],
    reward: [],
    MonsterinFormation: [],
    BattlePower: 1,
    activId: 77,
  }),
  worldSrongHold: (): modes.StrongholdFight => ({
    ...DBMgr.data.strongholdLevelDB[101]!,
    ...stage,
    bloodCoefficient: 5000,
    challengeReward: [[3, '20']],
  }),
  WorldUnlockFunc: (): modes.WorldFeatureFight => ({
    base: { ...DBMgr.data.WorldfunctionDB[1]!, ...stage, ...tunes },
  }),
  // This mode has lower-case fields of its own for wave and sound; they stand beside those from
  // `stage` and repeat the same values.
  guide: (): modes.LessonFight => ({
    ...stage,
    group: 1,
    pointname: '初阵',
    pointdesc: '',
    grouplock: [],
    pointlockdesc: '',
    ranksforce: [],
    monsterwaveid: [WAVE],
    scenesoundid: 2002,
    wintype: [0],
    firstreward: [[3, '20']],
  }),
  // Ids are strings here, so the numeric wave becomes "1011", given twice.
  preface: (): modes.PrefaceFight => ({
    hero: ['1001', '1'],
    scene: 'bg0',
    sound: '2002',
    monsters: [`${WAVE}`, `${WAVE}`],
  }),
} satisfies Record<Exclude<ModeField, 'testModel'>, () => unknown>
