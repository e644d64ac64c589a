/*
 * Samples the battle result screen for a plain victory and defeat and for a range of game modes.
 * Each entry goes through outcome(), which hands the won flag and a made-up scene to showOutcome
 * when the sample is opened. Mode data comes from stages, with single fields overridden to give
 * known figures, and most entries list the texts these should produce.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SceneModel } from '#model/SceneModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { showOutcome, team } from '#src/dev/outcomes.ts'
import type { Sample } from '#src/dev/sample.ts'
import { stages } from '#src/dev/stages.ts'

/**
 * Amounts by item id. Integer keys are walked in ascending order however they are written, yet the
 * victory sample expects 5001's 12 ahead of 16's 3, so the screen has an order of its own.
 */
const drops = { 1: 240, 3: 12_000, 4: 50, 16: 3, 11204: 1, 5001: 12 }
const few = { 3: 3000, 16: 2 }

/**
 * The scene is a function, not an object, because some scenes write to shared models and tables;
 * that must happen on opening, not when the module loads.
 */
const outcome = (
  name: string,
  won: boolean,
  scene: () => Partial<typeof SceneModel>,
  reads?: Sample['reads'],
): Sample => ({
  name,
  reads,
  player: { level: 6 },
  open: () => showOutcome(won, scene()),
  after: (_root, wait) => wait(2),
})

/**
 * Some expected texts can be worked out from the scenes. The victory's "+240" is the amount of
 * item 1 in drops, and its level 6 is the player's, not the scene's plv of 5. In the secret realm,
 * 170420 of 500000 is 34.084%, shown as 34.08%, and the damage is shortened to 17万, while the
 * stronghold writes 170420 in full.
 */
export default [
  outcome('victory', true, () => ({ checkpoint: 103, plv: 5, pexp: 360, enterdata: { dropItem: drops } }), {
    'right/tiaozhan/win/exp/lb_2': '等级:6',
    'right/btnNext': '',
    'right/btnNextGray': '',
    'right/tiaozhan/win/exp/lb_3': '+240',
    'right/tiaozhan/win/exp/lb_5': '/792',
    'right/tiaozhan/win/ScrollView': '240 1.2万 50 12 3',
  }),
  outcome('defeat', false, () => ({ checkpoint: 103, plist: team.slice(1), prevdata: { type: TeamEnums.PVE } })),
  outcome(
    'arena',
    true,
    () => ({
      pvp: { ...stages.pvp(), base: { rivalId: -2 }, result: { win: true, currRank: 8, rewardMap: few } },
    }),
    { 'right/jingji/items': '3000 2' },
  ),
  outcome('labyrinth', true, () => {
    // These two maps live on the model, not in the scene, so they are filled before the scene is
    // returned. They keep their values after the sample.
    ChaosLabyrinthModel.firstItemMap = { 4: 100 }
    ChaosLabyrinthModel.dualItemMap = { 16: 2 }
    return {
      chaosLabyrinth: stages.chaosLabyrinth(),
      plist: team.slice(2),
      enterdata: { dropItem: few, starList: [1, 2] },
    }
  }),
  outcome('race tower', true, () => {
    const floor = { ...stages.raceTower(), clearanceReward: [[4, 30]] } satisfies typeof SceneModel.raceTower
    // Both rows go into the shared table and replace any with the same ids. The second follows the
    // first: for a floor 7 it would be 8 with frontId 7, so a next floor is there to be found.
    DBMgr.data.RaceChapterDB[floor.id] = { ...floor, condition: [[3, 3]] }
    DBMgr.data.RaceChapterDB[floor.id + 1] = { ...floor, id: floor.id + 1, frontId: floor.id, condition: [[3, 3]] }
    return { raceTower: floor }
  }),
  outcome(
    'guild boss',
    true,
    () => ({
      guildBoss: { ...stages.guildBoss(), isNewRocord: true, bbp: 0.62, bbpn: '17万/27万', bbd: '4' },
      enterdata: { dropItem: few },
    }),
    { 'right/tiaozhan/win/guildboss/lb_4': '17万/27万', 'right/tiaozhan/win/guildboss/num': '4' },
  ),
  outcome(
    'stronghold',
    true,
    () => ({
      worldSrongHold: { ...stages.worldSrongHold(), alldamage: 170_420, worlddamage: 85 },
      enterdata: { dropItem: few },
    }),
    {
      'right/tiaozhan/win1/num1': '总伤害 170420',
      'right/tiaozhan/win1/num2': '-85',
      'right/tiaozhan/win1/ScrollView': '3000 2',
    },
  ),
  outcome(
    'world boss',
    true,
    () => ({
      ActivityWorldBoss: { ...stages.ActivityWorldBoss(), hp: 1_704_200 },
      enterdata: { dropItem: few, validState: 1 },
    }),
    { 'right/tiaozhan/win2/num2': '1704200' },
  ),
  outcome(
    'secret realm',
    true,
    () => ({
      daoyun: { ...stages.daoyun(), hp: 500_000, data: { rank: 12, damage: 170_420, rewardItemMap: null } },
    }),
    {
      'right/tiaozhan/win3/putong/num1': '12',
      'right/tiaozhan/win3/putong/num2': '17万',
      'right/tiaozhan/win3/putong/num3': '34.08%',
    },
  ),
  outcome('guild duel lost', false, () => ({ guildDuel: { ...stages.guildDuel(), data: { rewardMap: few } } }), {
    'right/tiaozhan/fail2/ScrollView': '3000 2',
  }),
] satisfies Sample[]
