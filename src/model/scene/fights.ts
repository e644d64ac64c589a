import { log } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import { int } from '#utils/num.ts'
import type { Row } from '../db.ts'
import { SceneModel } from '../SceneModel.ts'
import { UserModel } from '../UserModel.ts'
import { type ModeField, modeField } from './orderedMode.ts'

declare module '#types' {
  interface Events {
    /** The fight begins that the mode fields describe. */
    STARTGAME: []
    /** The checkpoint to play next; it may come up with an animation. */
    CHECKPOINTINFO: [animated?: boolean]
  }
}

const MAIN_LINE = 1

/** Leads to the next fight of the main line, over the checkpoint's window or, in some chapters, straight to the line-up. */
export function openCheckPointinfo(animated?: boolean): void {
  const direct = DBMgr.setting('DIRECT_FORMATION').split('|')
  const chapter = UserModel.instance.threadCheckpoints?.chapterId
  if (direct[0] === 'all' || (int(direct[0]) && direct.some(one => int(one) === chapter))) startFight()
  else UIMgr.dispatch(UIEnums.CHECKPOINTINFO, 'CHECKPOINTINFO', animated)
}

/** Lets the player choose his team for the next checkpoint. */
export function startFight(): void {
  try {
    const { curCheckpointId } = UserModel.instance
    const row = DBMgr.data.ThreadCheckpointsDB[curCheckpointId]
    if (!row) throw new Error(`There is no checkpoint ${curCheckpointId}`)
    PlotMgr.check(PlotTrigger.BEFORE_FIGHT, curCheckpointId)
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      ...mainLineFormation(row),
      sphero: lentHero(curCheckpointId),
      cb: mainFight,
    })
  } catch (cause) {
    log.error('Hangup fight', cause)
  }
}

/** What the line-up window shows before the fight of a checkpoint. */
export function mainLineFormation(row: Row<'ThreadCheckpointsDB'>): EmbattleOptions {
  return {
    type: MAIN_LINE,
    checkpoints: row.id,
    enemyInfo: { name: row.name, heroMap: Tool.deepClone(row.MonsterinFormation), battlePower: row.BattlePower },
    bg: row.sceneImage,
  }
}

export function mainFight(): void {
  SceneModel.checkpoint = UserModel.instance.curCheckpointId
  const [id, lv = '1'] = lentHero(SceneModel.checkpoint) ?? []
  if (id) SceneModel.sphero = { id, lv, sp: DBMgr.setting('SECRET_OF_TRIAL'), per: DBMgr.setting('TRY_HERO_BOX') }
  MsgMgr.emit('STARTGAME')
}

/** One checkpoint lends a hero to players who don't have him: his id and level. */
function lentHero(checkpoint: number): string[] | undefined {
  if (checkpoint !== int(DBMgr.setting('HERO_TRIAL_LEVEL'))) return undefined
  const hero = DBMgr.setting('TRY_HERO').split('|')
  return UserModel.instance.info.heroMap[hero[0] ?? ''] ? undefined : hero
}

/** Goes back to where the player came from. The window itself keeps the way for later. */
export function showJumpPreUI(current?: WindowId): void {
  const { jumpData } = SceneModel
  if (!jumpData || jumpData.uiName === current) return
  if (jumpData.type === 0) UIMgr.show(jumpData.uiName)
  else if (jumpData.type === 1) UIMgr.dispatch(jumpData.uiName, jumpData.msgName, jumpData.data)
  else UIMgr.jumpPage(jumpData.uiName, jumpData.data)
  SceneModel.jumpData = undefined
}

/** What a fight is called. */
const titles: Record<ModeField, (scene: typeof SceneModel) => string | undefined> = {
  pvp: () => DBMgr.getLang(1113 /* 斗法台 */),
  sage: ({ sage }) => sage?.name,
  escort: ({ escort }) => escort?.name,
  guixu: () => DBMgr.getLang(1111 /* 归墟 */),
  raceTower: ({ raceTower }) => DBMgr.data.RacePagodaDB[Number(raceTower?.pagodaId)]?.name,
  penglaixianjing: () => DBMgr.getLang(1377 /* 蓬莱仙境 */),
  ActivityWorldBoss: ({ ActivityWorldBoss }) => ActivityWorldBoss?.base.name,
  chaosLabyrinth: ({ chaosLabyrinth }) => chaosLabyrinth?.enterName,
  hundun: ({ hundun }) => hundun?.name,
  copy: ({ copy }) => copy?.name,
  guildBoss: () => DBMgr.getLang(1599 /* 仙盟首领 */),
  worldSrongHold: ({ worldSrongHold }) => worldSrongHold?.name,
  WorldUnlockFunc: ({ WorldUnlockFunc }) => WorldUnlockFunc?.base.name,
  guide: ({ guide }) => guide?.pointname,
  multipvp: ({ multiindex }) => `第${multiindex}场`,
  kunlun: ({ checkpointdata }) => checkpointdata?.name,
  daoyun: ({ daoyun }) => DBMgr.getLang(2176 + Number(daoyun?.hard)),
  guildDuel: () => '仙盟对决',
  trial: () => '魔尊试炼',
  preface: ({ checkpointdata }) => checkpointdata?.name,
  testModel: () => '',
}

export function enterName(): string {
  const field = modeField(SceneModel)
  return (field ? titles[field](SceneModel) : SceneModel.checkpointdata?.name) ?? ''
}
