/*
 * Holds the line-ups that are suggested to the player, with a short text on how each is played.
 * `hero` and `skill` are read side by side, and the heroes and skills named here are what the
 * rewards of `RecommendTeamRewardDB` count.
 */
import type { Links, Rows } from '#model/db.ts'

/** A line-up worth trying. */
export interface RecommendTeamRow {
  id: number
  page: number
  /** Three heroes, and the secret skill of each. */
  hero: number[]
  /**
   * Matched to `hero` by position: in row 1 the skill 51 belongs to hero 1007. Reordering one list
   * means reordering the other.
   */
  skill: number[]
  /**
   * One of the three in `hero`, though not at a fixed place: the second in row 1, the first in row
   * 4.
   */
  captain: number
  /** Its name, and how it is played, as rich text. */
  explain: string
  explain_team: string
}

export const links: Links<RecommendTeamRow> = { hero: 'RoleDB', skill: 'OccupationSkillsDB', captain: 'RoleDB' }

/**
 * Puts the words in a colour tag for the rich text of `explain_team`; the words go in as they are,
 * without escaping.
 */
const stress = (words: string) => `<color=#b9422f>${words}</color>`

/**
 * The six line-ups name 18 different heroes and 10 different skills, 28 in all, which is just what
 * the last reward of `RecommendTeamRewardDB` asks for. Swapping in a hero or skill that another
 * line-up already has lowers that sum and puts the reward out of reach.
 */
export const rows: Rows<RecommendTeamRow> = {
  1: {
    id: 1, page: 1, hero: [1004, 1007, 1003], skill: [11, 51, 31], captain: 1007, explain: '初入四海',
    explain_team: `夸父在前突进，女娇${stress('控制')}敌人，精卫随后${stress('治疗')}。三人容易凑齐，足以闯过最初几章。`,
  },
  2: {
    id: 2, page: 1, hero: [1002, 1001, 1024], skill: [22, 42, 51], captain: 1001, explain: '赤地千里',
    explain_team: `刑天张开${stress('护盾')}挡在最前，后羿与旱魃轮番${stress('灼烧')}，敌人越多越见威力。`,
  },
  3: {
    id: 3, page: 1, hero: [1006, 1021, 1008], skill: [12, 41, 32], captain: 1021, explain: '幽冥索命',
    explain_team: `三名鬼族同心。钟馗${stress('沉默')}对手，无常伺机${stress('刺杀')}，孟婆为队友净化减益。`,
  },
  4: {
    id: 4, page: 1, hero: [1013, 1005, 1014], skill: [11, 52, 31], captain: 1013, explain: '天神不灭',
    explain_team: `嫦娥${stress('减速')}敌人，哪吒放手连击；即便倒下，也能靠${stress('复活')}再战，最适合久战首领。`,
  },
  5: {
    id: 5, page: 1, hero: [1017, 1015, 1016], skill: [21, 51, 32], captain: 1015, explain: '人定胜天',
    explain_team: `大禹${stress('援护')}队友，神农边治疗边施毒，姜子牙${stress('召唤')}帮手，稳扎稳打。`,
  },
  6: {
    id: 6, page: 1, hero: [1023, 1010, 1025], skill: [12, 41, 31], captain: 1023, explain: '九黎狂战',
    explain_team: `蚩尤靠${stress('吸血')}越战越勇，魍魉让敌人${stress('中毒')}，雨师在后方接应，以攻代守。`,
  },
}
