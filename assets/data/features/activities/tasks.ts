import type { TaskRow } from '#db/TaskDB.ts'
import { Goal } from '#enums/Goal.ts'
import type { Pair } from '#model/db.ts'

/** The item source that leads to the first daily dungeon; those of the others follow. */
export const FIRST_DUNGEON_WAY = 57_001

/** What a task can ask for: its goal, its words with "{}" for the target, and the item source that leads to it. */
const asks = {
  login: [Goal.LOGIN_DAY, '登录游戏{}天', 0],
  level: [Goal.LEVEL, '主角达到{}级', 1],
  checkpoint: [Goal.CHECKPOINT, '通关主线{}', 1],
  power: [Goal.POWER, '总战力达到{}', 6],
  heroes: [Goal.HEROES, '拥有{}名英雄', 3],
  summon: [Goal.SUMMON, '求仙{}次', 3],
  heroLevelUp: [Goal.HERO_LEVEL_UP, '英雄升级{}次', 6],
  breakthrough: [Goal.HERO_ORDER_UP, '英雄突破{}次', 6],
  chosenHeroLevel: [Goal.CHOSEN_HERO_LEVEL, '{0}达到{}级', 6],
  chosenHeroStars: [Goal.CHOSEN_HERO_STARS, '{0}达到{}星', 23],
  starUp: [Goal.HERO_STAR_UP, '英雄升星{}次', 23],
  forge: [Goal.EQUIPMENT_FORGED, '合成{}件装备', 19],
  idleClaim: [Goal.IDLE_CLAIM, '领取挂机收益{}次', 15],
  quickBattle: [Goal.QUICK_BATTLE, '快速战斗{}次', 13],
  dispatch: [Goal.DISPATCH, '派遣英雄{}次', 7],
  purchase: [Goal.SHOP_PURCHASE, '在坊市购买{}次', 21],
  huntCall: [Goal.HUNT_CALL, '探宝{}次', 56_502],
  celebrationChallenge: [Goal.CELEBRATION_CHALLENGE, '完成七日挑战{}次', 56_700],
  dungeon: [Goal.DAILY_DUNGEON_FIGHT, '通关或扫荡历练{}次', 9],
} as const

export type Ask = keyof typeof asks

export function task(
  id: number,
  typeTask: number,
  ask: Ask,
  target: number,
  rewardItemsId: Pair[],
  more: Partial<TaskRow> = {},
): TaskRow {
  const [type, words, getWayID] = asks[ask]
  const said = ask === 'checkpoint' ? `${Math.floor(target / 100)}-${target % 100}` : `${target}`
  const usual = { largeGroup: 0, groupName: '', typeUnlocking: 0, parameterUnlocking: 0 }
  return {
    id,
    typeTask,
    type,
    parameter: [target],
    name: words.replace('{}', said),
    rewardItemsId,
    getWayID,
    ...usual,
    ...more,
  }
}
