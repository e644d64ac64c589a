import { Label, marks, Skeleton, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GuildInfoRecord } from '#model/scene/records.ts'
import { keepGuild } from '#modules/guild/membership.ts'
import { claimedTasks, type MainTasks, nextStage } from '#modules/maintask/stages.ts'
import { STRIP_OFFERS } from '#modules/mainui/column.ts'
import { Global } from '#src/Global.ts'
import type { HangUp } from '#src/HangUp.ts'
import { settings } from '#src/settings.ts'

declare module '#types' {
  interface Events {
    /** The guilds that a player without one can join. */
    GUILDLIST: [offer: Pick<GuildInfoRecord, 'guildList' | 'applyList' | 'exitTime'>]
  }
  interface Messages {
    12501: { ask: object; answer: GuildInfoRecord }
  }
}

/** The main tasks' bubble shows for three seconds in ten. */
const BUBBLE_PERIOD = 10
const BUBBLE_MS = 3000
const MAIN_TASK_SPIRIT = 'uiEft_zhuxian_linger'
/** The clearance event's node makes room for a row of offers. */
const EVENT_Y = { underOffers: 192, alone: 250 }

/** The buttons that only the strip has. */
export function showButtons({ bottom }: HangUp, onStrip: boolean): void {
  // A release for the browser has the local channel too, but not the windows of a test fight.
  const isDevelopment = settings.developer && (Global.isLocal || Global.testModel || Global.platform?.name === 'local')
  bottom.need('btnfight').active = onStrip
  bottom.need('test').active = onStrip && isDevelopment
  bottom.need('right/btnpq').active = onStrip && SceneModel.funOpen(Feature.DISPATCH)
  bottom.need('right/btnfast').active = onStrip && SceneModel.funOpen(Feature.QUICK_BATTLE)
}

export const mainHandler = (): void => UIMgr.show(UIEnums.MAINTASK)
export const pqHandler = (): void => UIMgr.show(UIEnums.PAIQIAN)
export const fastHandler = (): void => UIMgr.show(UIEnums.FASTPANEL)

export function zandorHandler(): void {
  if (SceneModel.funOpen(Feature.WORLD_MAP, true)) UIMgr.show(UIEnums.WORLDMAP)
}

export function onGuild(): void {
  if (!SceneModel.funOpen(Feature.GUILD, true)) return
  Http.send(12501, {}, reply => {
    keepGuild(reply)
    const { guild, guildList, applyList, exitTime } = reply
    if (guild) UIMgr.show(UIEnums.GUILDMAINUI)
    else UIMgr.dispatch(UIEnums.GUILDLIST, 'GUILDLIST', { guildList, applyList, exitTime })
  })
}

export function testHandler(strip: HangUp): void {
  const startTestFight = () => {
    MsgMgr.off('EMBATTLEEXIT', strip.show)
    SceneModel.testModel = true
    MsgMgr.emit('STARTGAME')
  }
  MsgMgr.on('EMBATTLEEXIT', strip.show)
  const options = { type: TeamEnums.PVE, bg: DBMgr.setting('ARENA_SCENE'), isTest: true, cb: startTestFight }
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', options, strip.hide)
}

export function updateMainRspd({ bottom }: HangUp, tasks: MainTasks): void {
  if (!bottom.valid) return
  const stage = nextStage(tasks)
  const [done, all] = stage ? [claimedTasks(tasks, stage), stage.taskId.length] : [1, 1]
  bottom.need('right/main/pro', Label).text = stage ? `${done}/${all}` : ''
  bottom.need('right/main/bar', Sprite).fill = done / all
}

export function showMainTalk(strip: HangUp): void {
  const button = strip.bottom.need('right/main')
  const setTalking = (talks: boolean) => {
    button.need('talk').active = button.need('uiEft_zhuxian_lizi').active = talks
    button.need(MAIN_TASK_SPIRIT, Skeleton).setAnimation(0, MAIN_TASK_SPIRIT + (talks ? '' : '_loop'), true)
  }
  strip._maintalktime = BUBBLE_PERIOD
  setTalking(true)
  strip.timers.after(BUBBLE_MS, () => setTalking(false))
}

/** Shows the buttons of the activity column that belong to the view. */
export function updateAtys(strip: HangUp): void {
  if (!strip._node.valid) return
  const column = strip._node.need('activitys')
  for (const icon of column.children) {
    icon.active = (marks(icon).opened ?? false) && (!strip.isShow || STRIP_OFFERS.includes(icon.name))
  }
  const hasIcons = column.children.some(icon => icon.active)
  column.need('btn_shensuo').active = hasIcons
  // A reply or a timer must not bring the column out while a fight or a full-screen window has hidden the bars.
  column.active = hasIcons && strip.bottom.active
  MsgMgr.emit('REFRESHSHENSUO')
  placeEventNode(strip)
}

export function placeEventNode({ _node: root, view }: HangUp): void {
  const node = view.find('zandorActivity')
  const hasOffers = STRIP_OFFERS.some(name => root.need(`activitys/${name}`).active)
  if (node) node.y = hasOffers ? EVENT_Y.underOffers : EVENT_Y.alone
}
