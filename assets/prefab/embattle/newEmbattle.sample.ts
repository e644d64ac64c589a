/*
 * Opens the battle line-up window in its many modes. Most samples send the same event with a
 * common fight payload, and override or add the few fields that bring out their mode. The
 * expedition sample has its own open function, because it needs heroes placed in the scene model
 * before the window is asked for.
 */
import { TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const event = 'NEWEMBATTLE'
const player = { grown: true, team: [1002, 1001, 1005] }
/**
 * Pairs of hero id and level: 2001 becomes [2001, 30], read back below as 30级.
 */
const monsters = [2001, 2002, 2004, 3003].map(id => [id, 30])
const enemyInfo = { name: '招摇山麓', heroMap: monsters, battlePower: 12_800 }
/**
 * Spread first in each payload, so that later keys win: the rules sample swaps the ground and the
 * stronghold sample the type.
 */
const fight = { type: 1, bg: 'nanshan', enemyInfo }
const infoDB = { bossTages: ['群体伤害', '免疫控制', '狂暴'], heroId: [], heroTages: [] }
/**
 * The trial sample reads the second entry back with the colour markup gone and a dot in front.
 */
const describe = ['后羿的攻击力<color=#85d34b>+50%</color>', '全队生命<color=#85d34b>+20%</color>']

/** One of the player's heroes is hurt, one has fallen, and one more was hired. */
function openExpedition() {
  // The first three heroes get 4000, 10000 and 0, and later ones fall back to 10000. The fallback
  // must be ??, since || would turn the fallen hero's 0 into full health.
  const own = Object.values(UserModel.instance.heroMap).map((hero, index) => ({
    ...hero,
    expeditionHp: [4000, 10_000, 0][index] ?? 10_000,
  }))
  const hired = { roleId: 1006, lv: 40, starLv: 7, currHp: 8000, nodeId: 3 }
  // Own heroes are keyed by role id. The hired one gets a key far outside those, so it cannot
  // replace the player's own 1006.
  SceneModel.penglaiHerolist = { ...Object.fromEntries(own.map(hero => [hero.roleId, hero])), 900001: hired }
  // The type follows the spread, so it replaces the 1 from fight.
  const options: EmbattleOptions = { ...fight, type: TeamEnums.PL_PVE }
  UIMgr.dispatch('prefab/embattle/newEmbattle', event, options)
}

/**
 * Taps run in the order given: the teams sample picks hero 1001 before pressing right/btnDis.
 */
export default [
  {
    name: 'first',
    event,
    payload: { ...fight, checkpoints: 101 },
    reads: {
      'right/btn_setcaptain': '',
      'right/btnRecommend': '',
      'right/btnRecommendHero': '',
      'enemyinfo/lab2': '12800',
      'enemyinfo/content/0/lv': '30级',
      'btn_team_buffer/buffs/rt_1': '三种消除标签各一名，攻击力  +9%',
      'btn_team_buffer/buffs/rt_2': '两名同族英雄，生命上限  +8%',
    },
  },
  { name: 'grown', player, event, payload: { ...fight, maxworld: '<color=#8fe07a>青丘客</color> 第120层' } },
  { name: 'leader', player, event, payload: fight, after: tapping('right/btn_setcaptain') },
  { name: 'advice', player: { level: 10 }, event, payload: fight },
  {
    name: 'rules',
    player,
    event,
    payload: { ...fight, bg: 'xishan', jobs: { scenebuff: [[1, 5]], desc: '此地灵气枯竭，术士不能上阵' } },
    after: tapping('role_list/dk_buzhen_lashen/btn'),
  },
  {
    name: 'teams',
    player,
    event,
    payload: { type: 8, save: true, isMulti: true, teamList: TeamEnumMulti.pvpMultiDef },
    after: tapping('role_list/ScrollView/view/content/hero1001', 'right/btnDis'),
  },
  {
    name: 'stronghold',
    player,
    event,
    payload: { ...fight, type: TeamEnums.PVE_WORLDMAP },
    reads: { 'role_list/ScrollView/view/content/hero1001/use_pro/lb_1': '3/3' },
  },
  { name: 'expedition', open: openExpedition },
  {
    name: 'trial',
    player,
    event,
    payload: { ...fight, trial: { infoDB }, addInfo: { describe }, recommendId: 1001 },
    reads: { 'right/btnRecommend': '', 'attGroup/attLbl1': '·全队生命+20%' },
  },
  { name: 'lent', event, payload: { ...fight, checkpoints: 105, sphero: ['1005', '10'] } },
] satisfies Sample[]
