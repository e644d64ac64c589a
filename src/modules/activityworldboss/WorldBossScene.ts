/*
 * Dresses the event's screen by the status of the scene, plays the change between two stages, and
 * brings in the panels. A subclass supplies the stage number and whether the event has ended, and
 * bossDay has to be set before readFirstVisit and _refreshScene, which depend on it. _autoUI then
 * places the panels: on a first visit with an animated intro, otherwise at once. Both ways end in
 * finishIntro. The last activity whose intro was shown is kept in the device's storage.
 */
import { Label, type Node, platform, Skeleton, Sprite, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { playOnce, playThenLoop } from '#utils/playOnce.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { storedRecord } from '#utils/storedRecord.ts'
import type { BossDay } from './rules.ts'
import { WorldBossCrowd } from './WorldBossCrowd.ts'

/** The first stage of the event; a later one; and when that has ended. */
export const Status = { FIRST_STAGE: 1, LATER_STAGE: 2, SEALED: 3 } as const
export type Status = (typeof Status)[keyof typeof Status]

const sceneries = {
  [Status.FIRST_STAGE]: { backdrop: 'shijieboss-di', animation: 'animation', sound: 1006 },
  [Status.LATER_STAGE]: { backdrop: 'Mons_xl_dengchang_2', animation: 'animation2', sound: 1007 },
  [Status.SEALED]: { backdrop: 'Mons_xl_tianqing', animation: 'animation2', sound: 1001 },
} as const

const BOSS_ENTRANCE_DELAY = 0.5
const INTRO = { delay: 2, slide: 0.8, grow: 0.3 }
const HINT = { pause: 15, grow: 0.2, stay: 3 }
/** On long screens the side panels stay this much nearer to the edge than the notch asks. */
const SIDE_MARGIN = 20

const icon = (name: string) => `ui/ActivityWorldBoss#${name}`

/** The look of the event's screen: the boss before his backdrop, the change of a stage, and how the panels come in. */
export abstract class WorldBossScene extends WorldBossCrowd {
  /**
   * While it is undefined the boss stays hidden and no visit counts as the first.
   */
  protected bossDay: BossDay | undefined
  protected sceneStatus: Status | undefined
  protected abstract readonly stageNumber: number
  protected abstract readonly hasEnded: boolean
  private arePanelsPlaced = false

  _refreshScene(status: Status): void {
    // The same status again does nothing, so a repeated refresh restarts neither the animations
    // nor the sound. It also means that a bossDay set later is not picked up by another call with
    // this status.
    if (status === this.sceneStatus) return
    this.sceneStatus = status
    const { backdrop, animation, sound } = sceneries[status]
    const skeleton = this.need('scene/backdrop', Skeleton)
    ResMgr.loadSpine(`effect/${backdrop}`, skeleton, () => skeleton.setAnimation(0, animation, true))
    this.need('scene/backdrop2').active = status !== Status.FIRST_STAGE
    this.need('scene/front').active = status !== Status.SEALED
    this.need('scene/boss').active = this.need('scene/plate').active = status !== Status.SEALED
    if (status !== Status.SEALED) this._initBoss()
    MsgMgr.emit('SOUND', sound)
    this._refreshActTip()
    this.showBossTraits(status)
  }

  /** What is special about the boss of the stage. */
  private showBossTraits(status: Status): void {
    const traits = this.need('UI_right/traits')
    traits.active = status !== Status.SEALED
    const isFirst = this.stageNumber === 1
    for (const [index, trait] of traits.need('list').children.entries())
      trait.active = isFirst ? index > 0 : index === 0
  }

  _refreshActTip(): void {
    const isFirst = this.stageNumber === 1
    // The end of the event matters to the tip from the second stage on; in the first stage its own
    // text wins.
    const later = this.hasEnded
      ? DBMgr.getLang(1936 /* 相柳已被封印，静待下… */)
      : DBMgr.getLang(1927 /* 真身现世：双队会战 */)
    this.need('UI_top/tip', Label).text = isFirst ? DBMgr.getLang(1926 /* 相柳出泽：单队迎战 */) : later
    // The two icons move on by one step: the first pair ends with the icon that the later pair
    // begins with.
    const icons = isFirst
      ? ['icon_yslx_diyijieduan', 'icon_yslx_dierjiesuan']
      : ['icon_yslx_dierjiesuan', 'icon_yslx_feng']
    for (const [index, name] of icons.entries()) this.need(`UI_top/phase${index + 1}`, Sprite).src = icon(name)
  }

  _initBoss(): void {
    const { bossDay } = this
    const boss = this.need('scene/boss', Skeleton)
    // Hidden until the new skeleton has loaded, so the boss of the last stage is not seen in the
    // meantime.
    boss.node.active = false
    if (!bossDay) return
    // The first stage uses the animations with a 2 at the end, such as "wait2"; later stages use
    // the plain names.
    const suffix = this.stageNumber === 1 ? '2' : ''
    // The name is that of the first monster in the formation, and stays empty if there is no such
    // role.
    this.need('scene/plate/name', Label).text = DBMgr.data.RoleDB[bossDay.MonsterinFormation[0]?.[0] ?? 0]?.name ?? ''
    ResMgr.loadSpine(`effect/${bossDay.actorID}`, boss, () => {
      if (!this.isFirstVisit) {
        boss.node.active = true
        boss.setAnimation(0, `wait${suffix}`, true)
        return
      }
      this.scheduleOnce(() => playThenLoop(boss, `dengchang${suffix}`, `wait${suffix}`), BOSS_ENTRANCE_DELAY)
    })
  }

  /** Clouds close over the old scene and part before the new one. */
  protected playTransition(status: Status, ended: () => void): void {
    const clouds = this.need('dazhuanchang', Skeleton)
    clouds.node.active = true
    const part = () =>
      playOnce(clouds, 'dazhuanchang3', () => {
        clouds.node.active = false
        ended()
      })
    // Runs once the first cloud animation has ended, so the scene is swapped behind the clouds.
    // The caller's callback waits until the third one is over and the clouds are hidden.
    const change = () => {
      this._refreshScene(status)
      playOnce(clouds, 'dazhuanchang2', part)
    }
    this.scheduleOnce(() => playOnce(clouds, 'dazhuanchang1', change))
  }

  private get visitKey(): string {
    // The user's id is part of the key, so two accounts on one device each get their own intro.
    return `WorldBoss${UserModel.instance.uId}`
  }

  protected readFirstVisit(): void {
    this.isFirstVisit = this.bossDay !== undefined && seenActivity(this.visitKey) !== this.bossDay.act_id
  }

  /** Puts the panels in their places, once: by the reply or, where none comes, by the time-out. */
  _autoUI(): void {
    // moveToEdges adds to the positions, so a second run would push the parts out twice as far.
    if (this.arePanelsPlaced) return
    this.arePanelsPlaced = true
    // With longdis at 60 and an edge shift of 80, the inset is 40. The side panels move by 40 and
    // their parts by the remaining 40, which makes 80 in all. On other screens the inset is 0 and
    // the parts go the whole way.
    const inset = Global.isLong ? Global.longdis - SIDE_MARGIN : 0
    this.moveToEdges(edgeShift() - inset)
    if (this.isFirstVisit) this.scheduleOnce(() => this.slidePanelsIn(inset), INTRO.delay)
    else {
      for (const [name, place] of panelPlaces(inset)) Object.assign(this.need(name), place)
      this.showHints(node => {
        node.scale = 1
      })
      this.finishIntro()
    }
    this.repeatHint()
  }

  /** The panels come in by the same way on all long screens; what is in them goes the rest, to the edge. */
  private moveToEdges(rest: number): void {
    for (const [panel, way] of [
      ['UI_left', -1],
      ['title', -1],
      ['UI_right', 1],
    ] as const) {
      for (const part of this.need(panel).children) part.x += way * rest
    }
  }

  private slidePanelsIn(inset: number): void {
    // Stored when the panels begin to move, not when the visit is read. The field isFirstVisit
    // stays as it is, so the rest of this intro is not cut short.
    platform.storage.set(this.visitKey, JSON.stringify({ act: this.bossDay?.act_id ?? 0 }))
    for (const [name, place] of panelPlaces(inset)) tween(this.need(name)).to(INTRO.slide, place, 'cubicOut').start()
    const grow = (node: Node) => void tween(node).to(INTRO.grow, { scale: 1 }).start()
    // Counted from the first visit's start, the panels slide at 2 seconds, the hints grow at 2.8
    // and the intro is finished at 3.1.
    this.scheduleOnce(() => this.showHints(grow), INTRO.slide)
    this.scheduleOnce(() => this.finishIntro(), INTRO.slide + INTRO.grow)
  }

  private showHints(show: (node: Node) => void): void {
    for (const name of ['UI_left/btnRank/tip', 'scene/box']) show(this.need(name))
  }

  private finishIntro(): void {
    this.inited()
    this.checkGubaoGuide()
  }

  private repeatHint(): void {
    const hint = this.need('scene/box/hint')
    hint.scale = 0
    // One round takes 15 + 0.2 + 3 = 18.2 seconds; the hint grows in but vanishes at once.
    tween(hint)
      .repeat(bubble => bubble.delay(HINT.pause).to(HINT.grow, { scale: 1 }).delay(HINT.stay).to(0, { scale: 0 }))
      .start()
  }

  checkGubaoGuide(): void {
    const { teamGubaoUnlock } = UserModel.instance
    // Reads what the team panel shows, not the data, so the team has to be drawn before the intro
    // finishes.
    const hasTreasure = this.need('UI_right/team1/team/treasure/icon').active
    if (teamGubaoUnlock && !hasTreasure) GuideMgr.trigger(GuideTrigger.WORLD_BOSS_WITHOUT_TREASURE)
  }
}

/**
 * The final places, used both as values to assign and as targets of the tweens. The top and bottom
 * panels move along y alone and the side ones along x, so the other coordinate keeps its value.
 */
const panelPlaces = (inset: number) =>
  [
    ['UI_bottom', { y: 0 }],
    ['UI_top', { y: 0 }],
    ['UI_left', { x: -inset }],
    ['title', { x: -inset }],
    ['UI_right', { x: inset }],
  ] as const

/** The last activity whose intro this device has shown to the player; 0 for none. */
const seenActivity = (key: string): number => Number(storedRecord(key).act) || 0
