/*
 * Runs the monuments window, with one page for unlocking them through tasks and one for the
 * blessing. The server's info drives both pages: askInfo fetches it and picks page and monument,
 * while flushData fetches it and leaves the player's choice alone. Claiming, unlocking and
 * blessing store their answers first and animate afterwards. Two flags hold back the redraws of
 * flushData during a slide or while the mist falls, and the end of either animation draws the
 * latest info.
 */
import { SktBase } from '#common/SktBase.ts'
import { Skeleton, Sprite, tween } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { playOnce } from '#utils/playOnce.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { showBlessing } from './blessingPage.ts'
import { MonumentPage, tasksOf } from './MonumentPage.ts'
import { blessingCost, type MonumentInfo } from './monuments.ts'
import { frame, showUnlocked } from './panels.ts'

const Page = { BLESSING: 1, MONUMENTS: 2 } as const
const MENU = [
  { page: Page.BLESSING, picture: 'jiachi' },
  { page: Page.MONUMENTS, picture: 'xinxi' },
]
const UNLOCK_EFFECT_TIMEOUT = 10

/** The monuments: they are unlocked one after the other through tasks, and once all stand they share a blessing. */
export class Fengbei extends UIBase {
  private readonly monuments = new MonumentPage(this.need('main'))
  private readonly blessing = this.need('tujian')
  private readonly unlockPopup = this.need('jihuofengbeitishi')
  private info: MonumentInfo | undefined
  /**
   * Counts from 1 like the monument ids, so the matching button is at selected - 1.
   */
  private selected = 1
  private page: number = Page.MONUMENTS
  /**
   * Set while the view moves between monuments; it blocks another selection and a redraw from
   * flushData.
   */
  private sliding = false
  /** A task was claimed, and its share of the mist goes before the reward shows. */
  private isMistFalling = false

  override init(): void {
    const { monuments } = this
    // With this off, askInfo calls guochang itself, after the page has been drawn from the reply.
    this.guochangeAuto = false
    placeTitle(this.need('title'))
    this.tap('title/btn_pulic_houtui', this.hide)
    this.tapRequest('main/bg/area', this.unlock)
    this.tapRequest('tujian/btn_jiachi_fengbei', this.bless)
    this.tap('jihuofengbeitishi/blackBg', this.leaveUnlockPopup)
    for (const { page } of MENU) this.tap(`menu/btn${page}`, () => this.turnTo(page))
    for (const [index, button] of monuments.buttons.entries()) this.tap(button, () => this.select(index + 1))
    for (const [index, row] of monuments.taskRows.entries()) {
      this.tapRequest(row.need('btn_lingqu_fengbei'), () => this.withTask(index, this.claim), monuments)
      this.tap(row.need('btn_qianwang_fengbei'), () => this.withTask(index, this.goToTask))
    }
  }

  override start(): void {
    tween(this.need('main/activity'))
      .repeat(pulse => pulse.to(1, { scale: 2 }).to(1, { scale: 0.8 }))
      .start()
    this.askInfo()
  }

  private askInfo(): void {
    this.request(11101, {}, info => {
      this.info = info
      if (this.allUnlocked) this.page = Page.BLESSING
      // Selects the monument in progress: with 5 in total and 2 unlocked that is 3, and with all 5
      // unlocked the limit holds it at 5.
      this.selected = Math.min(info.maxEpicExploitId + 1, DBMgr.epicexploitMax)
      this.draw()
      this.guochang()
    })
  }

  override flushData(): void {
    this.request(11101, {}, info => {
      this.info = info
      // The info is stored even when the drawing is put off, so the draw at the end of the
      // animation shows it.
      if (!this.sliding && !this.isMistFalling) this.draw()
    })
  }

  private get allUnlocked(): boolean {
    return (this.info?.maxEpicExploitId ?? 0) >= DBMgr.epicexploitMax
  }

  private draw(): void {
    const { info, page } = this
    if (!info) return
    // The menu appears once all monuments stand; until then the blessing page can't be reached
    // through it.
    this.need('menu').active = this.allUnlocked
    for (const entry of MENU) {
      const state = entry.page === page ? 'down' : 'up'
      this.need(`menu/btn${entry.page}`, Sprite).src = frame(`btn_${state}_${entry.picture}_fengbei`)
    }
    this.monuments.node.active = page === Page.MONUMENTS
    this.blessing.active = page === Page.BLESSING
    if (page === Page.MONUMENTS) this.monuments.draw(info, this.selected)
    else showBlessing(this.blessing, info.epicExploitLv)
  }

  private turnTo(page: number): void {
    if (page === this.page) return
    this.page = page
    this.draw()
  }

  private select(monument: number): void {
    const { info } = this
    // Reaches as far as the monument in progress: with 2 unlocked, 1 to 3 can be chosen and 4
    // can't.
    if (info && !this.sliding && monument !== this.selected && monument <= info.maxEpicExploitId + 1)
      this.slideTo(monument)
  }

  private slideTo(monument: number): void {
    if (!this.info) return
    // Has to be worked out before selected is overwritten, as the direction depends on the old
    // value.
    const forward = monument > this.selected
    this.selected = monument
    this.sliding = true
    const arrive = this.whileOpen(() => {
      this.sliding = false
      this.draw()
    })
    this.monuments.slide(this.info, monument, forward, arrive)
  }

  private withTask(index: number, run: (this: this, task: Row<'TaskDB'>) => void): void {
    // Looked up at the time of the tap, since the tasks change with the info. Without info, or for
    // a row without a task, the tap does nothing.
    const task = this.info && DBMgr.data.TaskDB[tasksOf(this.info)[index]?.taskId ?? 0]
    // The methods are handed over unbound, so call gives them this window as their this.
    if (task) run.call(this, task)
  }

  private goToTask({ getWayID }: Row<'TaskDB'>): void {
    this.hide()
    UserModel.instance.itemWay(getWayID)
  }

  private claim({ id, rewardItemsId }: Row<'TaskDB'>): void {
    // A second claim would start the mist again while the first fall is still running.
    if (this.isMistFalling) return
    Http.send(11104, { id }, ({ itemNumMap, taskEpicExploit }) => {
      UserModel.instance.updateItem(itemNumMap)
      const { info } = this
      // Replaces the one claimed task in a new map and keeps the others, so the coming draw shows
      // it as claimed without asking the server again.
      if (info) info.taskEpicExploitMap = { ...info.taskEpicExploitMap, [taskEpicExploit.taskId]: taskEpicExploit }
      if (!this.valid) return
      // Set before the fall starts, so that flushData can't redraw the page in the middle of it;
      // the callback clears it and then draws.
      this.isMistFalling = true
      this.monuments.lowerMist(() => {
        TipMgr.modifyRewardDataTip(rewardItemsId)
        this.isMistFalling = false
        this.draw()
      })
    })
  }

  private unlock(): void {
    const { info } = this
    // Unlocking applies just to the next monument in line, and it has to be the one on view.
    if (!info || this.allUnlocked || this.selected !== info.maxEpicExploitId + 1) return
    if (!tasksOf(info).every(task => task.state)) return
    Http.send(11102, {}, ({ epicExploitLv, maxEpicExploitId, itemNumMap }) => {
      // The window's info and the player's data both carry these values. If no info is there, an
      // empty object takes the assignment and is dropped.
      for (const holder of [this.info ?? {}, UserModel.instance])
        Object.assign(holder, { epicExploitLv, maxEpicExploitId })
      UserModel.instance.updateItem(itemNumMap)
      if (this.valid) showUnlocked(this.unlockPopup, maxEpicExploitId)
      AttMgr.updateFight()
    })
  }

  /** A light opens the next monument's button, then the view moves on to that one. */
  private leaveUnlockPopup(): void {
    // The unlock has already raised the stored id: after the third monument it is 3, next is 4,
    // and its button is at index 3.
    const next = UserModel.instance.maxEpicExploitId + 1
    const button = this.allUnlocked ? undefined : this.monuments.buttons[next - 1]
    this.unlockPopup.active = false
    // With all monuments unlocked there is nothing to slide to, and askInfo turns to the blessing
    // page.
    if (!button) return void this.askInfo()
    // the info still holds the tasks of the monument before
    this.sliding = true
    const effect = this.monuments.node.add(SktBase.create('effect/fengbeijiesuo'))
    // The effect is a child of the monuments' node, so the button's position goes through world
    // coordinates into that node's own.
    const { x, y } = this.monuments.node.toLocal(button.toWorld(0, 0))
    effect.place(x, y)
    effect.timeout = UNLOCK_EFFECT_TIMEOUT
    effect.completedCallBack = this.whileOpen(() => {
      this.slideTo(next)
      // Fetches the tasks of the monument the view has moved on to.
      this.askInfo()
    })
  }

  private bless(): void {
    const { info } = this
    // Each price has to be covered; every stops at the first that isn't, so later ones aren't
    // checked.
    if (!info || !blessingCost(info.epicExploitLv).every(([item, count]) => TipMgr.checkItem(item, count))) return
    Http.send(11103, {}, ({ epicExploitLv, itemNumMap }) => {
      for (const holder of [this.info ?? {}, UserModel.instance]) Object.assign(holder, { epicExploitLv })
      UserModel.instance.updateItem(itemNumMap)
      if (this.valid) this.celebrateBlessing()
      AttMgr.updateFight()
      RedMgr.updateRed(RedMgr.FBJC)
    })
  }

  private celebrateBlessing(): void {
    // The new level is already stored but is drawn after the animation, so the page keeps showing
    // the old one until then.
    playOnce(this.blessing.need('fenbeijiachi', Skeleton), 'jiachi', () => this.draw())
  }
}
