/*
 * Runs the window that follows a fight. `showHandler` stores the outcome and fills both sides
 * while they are parked off screen; then four steps follow, each started by the end of the one
 * before: title, right side, left side, contents. `showPanel` chooses the list early, but the
 * drops are put into it in the last step. `SceneModel` supplies the fight's data throughout, and
 * `hide` clears what must not reach the next fight.
 */
import { PiaoZiEffect } from '#common/PiaoZiEffect.ts'
import { Button, Label, type Node, Skeleton, Sprite, stage, type TouchInfo, tween } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { teamsOfFight } from '#modules/Statistics/teams.ts'
import { goBack, retry } from '#scene/modes/exits.ts'
import { Global } from '#src/Global.ts'
import { sameId } from '#utils/num.ts'
import { createItem, showDrops } from './drops.ts'
import { ExpBar } from './ExpBar.ts'
import { Mvp } from './Mvp.ts'
import { NextFloor } from './NextFloor.ts'
import { showGuildBoss, showPanel } from './panels.ts'

const LOOKS = {
  won: { ground: 'others/img_jiesuan_slbj', title: 'effect/ZDJS_SL', sound: 3006 },
  lost: { ground: 'others/img_jiesuan_sbbj', title: 'effect/ZDJS_SB', sound: 3007 },
} as const
/** The title's entrance may take this many seconds. */
const TITLE_TIMEOUT = 2.5
const TITLE_REST = { x: 400, y: 200, scale: 0.65 }
const PARKED = { right: 800, role: -1200 }
/** Long screens have both sides further apart. */
const LONG_SHIFT = 100
/** Seconds after their row has arrived. */
const STAR_TIMES = [0.83, 0.95, 1.1]
/** The first lesson knows no statistics yet. */
const FIRST_LESSON = 1001

/** Closes a fight: victory or defeat, the hero of the match, what it brought, and every way on from there. */
export class newResult extends UIBase {
  protected override undisturbed = true
  private readonly title = this.need('resultEff', Skeleton)
  private readonly role = this.need('role')
  private readonly right = this.need('right')
  private readonly emptyStars = this.need('emptyStars')
  private readonly mvp = new Mvp(this.role)
  private readonly exp = new ExpBar(this.need('right/tiaozhan/win/exp'))
  private readonly nextFloor = new NextFloor(this.right)
  /**
   * Added to the resting place of the title and the right side, and subtracted for the left side,
   * so both move outwards.
   */
  private readonly shift = Global.isLong ? LONG_SHIFT : 0
  private won = false
  /** Where this mode's drops go, if it shows any. */
  private dropList: Node | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.autoinited = false
    this.openOn('NEWRESULT', this.showHandler)
    this.tap('role/btn', this.statisticsHandler)
    this.tap('right/btnNext', this.on_btnAuto_tap)
    for (const name of ['btn_1', 'btn_2']) this.tap(`right/${name}`, this.backHandler)
    for (const name of ['btn1', 'btn2', 'btn3']) {
      // Listens for one touch only, so a second tap can't start another way out.
      this.need(`right/tiaozhan/fail/${name}`).once('touchend', touch => this.failHandler(touch))
    }
  }

  showHandler(won: boolean): void {
    // Must come first: `look` and `initRight` read it.
    this.won = won
    this.initRoleImg()
    this.need('role/btn').active = !sameId(SceneModel.guide?.id, FIRST_LESSON)
    this.initRight()
    Global.platform?.stopBGM()
    MsgMgr.emit('SOUND', this.look.sound)
    if (won) SceneModel.useOccupationSkill(UserModel.instance.heroMap)
    // The entrance begins through the scheduler, after this handler has finished its set-up.
    this.scheduleOnce(() => this.result1Cmp())
  }

  private get look() {
    return this.won ? LOOKS.won : LOOKS.lost
  }

  /** Parks both sides beyond the screen, and puts the hero of the match on the left one. */
  initRoleImg(): void {
    this.role.x = PARKED.role
    this.right.x = PARKED.right
    this.emptyStars.x = PARKED.right
    this.mvp.show()
  }

  private initRight(): void {
    const { guixu, checkpoint } = SceneModel
    // A victory in this mode swaps the first button for the second; both lead to `backHandler`.
    const climbs = this.won && guixu !== undefined
    this.need('right/btn_1').active = !climbs
    this.need('right/btn_2').active = climbs
    for (const name of ['btn_1', 'btn_2']) this.need(`right/${name}/lb_1`, Label).text = DBMgr.getLang(1260 /* 确定 */)
    if (this.won) this.updateNextView()
    this.dropList = showPanel(this.right, this.won)
    this.exp.node.active = checkpoint !== 0
    // `checkpoint` 0 stands for a fight without experience here: the bar is hidden and not filled.
    if (this.won && checkpoint !== 0) this.exp.fill()
  }

  /** In a race tower, offers the next floor. */
  updateNextView(): void {
    if (!SceneModel.raceTower) return
    this.nextFloor.offerAfter(SceneModel.raceTower)
    // The countdown is above 0 only if `offerAfter` has really offered a floor, so a greyed button
    // never starts a timer.
    if (this.nextFloor.countdown > 0) this.startCountdown()
  }

  // The entrance, step by step. Tweens and scheduled calls end with the window.

  private result1Cmp(): void {
    // The title's animation and this limit race each other, and whichever ends first calls
    // `titleShown`. It keeps the entrance going if the animation loads slowly or not at all.
    this.scheduleOnce(this.titleShown, TITLE_TIMEOUT)
    this.need('winOrFailBg', Sprite).src = this.look.ground
    ResMgr.loadSpine(this.look.title, this.title, () => {
      this.title.node.active = true
      // the time limit may have come first
      if (this.right.active) this.title.setAnimation(0, '2', true)
      else {
        // The listener is set before the animation starts, so its end can't be missed.
        this.title.setCompleteListener(this.titleShown)
        this.title.setAnimation(0, '1')
      }
    })
  }

  /**
   * A field and not an inline function, because `unschedule` has to be given the same function
   * that was scheduled.
   */
  private readonly titleShown = () => this.result2Cmp()

  private result2Cmp(): void {
    const { shift: x, title } = this
    // Whichever of the two came first, the other is taken back here; otherwise the entrance would
    // run twice.
    this.unschedule(this.titleShown)
    title.setCompleteListener()
    title.setAnimation(0, '2', true)
    // An active `right` also tells a late title, in `result1Cmp`, that this step has already run.
    for (const node of [this.emptyStars, this.right, this.role]) node.active = true
    tween(title.node)
      .delay(0.1)
      .to(0.2, { ...TITLE_REST, x: TITLE_REST.x + x })
      .start()
    tween(this.right)
      .to(0.3, { x })
      .call(() => this.result3Cmp())
      .start()
    // Has to follow the loop above, which switches the row on for every mode. The row's tween runs
    // even while it is hidden.
    this.emptyStars.active = this.won && SceneModel.chaosLabyrinth !== undefined
    tween(this.emptyStars)
      .to(0.3, { x })
      .call(() => this.starEffect())
      .start()
  }

  private starEffect(): void {
    // Without a star list none is earned, and all three stay off. With two entries, the first star
    // lands at 0.83 s and the second at 0.95 s, while the third is switched off at 1.1 s.
    const earned = SceneModel.enterdata?.starList?.length ?? 0
    this.need('stars').x = this.shift
    for (const [k, delay] of STAR_TIMES.entries()) {
      const star = this.need(`stars/star${k + 1}`)
      this.scheduleOnce(() => {
        star.active = k < earned
        // Starts oversized and shrinks to its normal size, so the star seems to be stamped on.
        star.scale = 2.2
        tween(star).to(0.18, { scale: 1 }, 'quadIn').start()
      }, delay)
    }
  }

  private result3Cmp(): void {
    // The left side starts once the right one has arrived, and its own arrival starts the last
    // step.
    tween(this.role)
      .to(0.2, { x: -this.shift })
      .call(() => this.result4Cmp())
      .start()
    if (!this.won && SceneModel.guixu) GuideMgr.trigger(GuideTrigger.GUIXU_LOST, SceneModel.guixu.id)
  }

  /**
   * The last step fills in what should be seen moving: name, experience and drops. `INITED` goes
   * out only now, when both sides are in place, and the guide for a lost fight is triggered after
   * it.
   */
  private result4Cmp(): void {
    const { won } = this
    this.mvp.unroll(won)
    if (won) showGuildBoss(this.need('right/tiaozhan/win/guildboss'))
    if (won) this.updateExpBar()
    this.showProps()
    if (!won && SceneModel.guixu) showLostTicket()
    MsgMgr.emit('INITED', this.uiname)
    if (!won && !SceneModel.pvp) GuideMgr.trigger(GuideTrigger.FIGHT_LOST)
  }

  updateExpBar(): void {
    if (this.exp._addExp > 0) this.exp.grow()
  }

  showProps(): void {
    // Some modes have no list, such as a plain defeat; then nothing is built.
    if (this.dropList) showDrops(this.dropList)
  }

  readonly createItem = createItem

  statisticsHandler(): void {
    UIMgr.dispatch(UIEnums.STATISTICS, 'STATISTICS', { isPVP: false, datas: teamsOfFight(this.won) })
  }

  // The ways out. Each goes through `hide`.

  backHandler(): void {
    // `hide` is handed over as a callback, so `goBack` determines when the window closes.
    this.leaveBy(() => goBack(this.won, () => this.hide()))
  }

  /** The second button leads to the line-up for another try, the others to the heroes. */
  failHandler({ currentTarget: button }: TouchInfo): void {
    if (button.name !== 'btn2') UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', 1)
    else if (!retry()) {
      button.need('', Button).interactable = false
      return
    }
    this.hide()
  }

  private startCountdown(): void {
    // From 6, the sixth tick reaches 0 and starts the floor. `showCountdown` leaves the label
    // alone at 0, so it keeps its last text.
    const tick = () => {
      this.nextFloor.showCountdown(this.nextFloor.countdown - 1)
      if (this.nextFloor.countdown === 0) this.on_btnAuto_tap()
    }
    this.schedule(tick, 1, this.nextFloor.countdown)
  }

  /** Starts the next floor of the race tower; without a touch, the countdown does. */
  on_btnAuto_tap(touch?: TouchInfo): void {
    const next = this.nextFloor.nextRacreChapterTb
    // Closing comes before the new floor is stored, so `ENDGAME` still belongs to the old fight
    // and `STARTGAME` follows it.
    this.hide()
    if (!next) return
    // A copy, so that `isAuto` isn't written into the table's row.
    SceneModel.raceTower = { ...next, isAuto: touch === undefined }
    SceneModel.checkpoint = 0
    MsgMgr.emit('STARTGAME')
  }

  /** Ends the battle scene, and tells of a level that the fight brought. */
  override hide(): void {
    // Makes a second call harmless: `ENDGAME` and the level message go out once.
    if (!this.valid) return
    super.hide()
    MsgMgr.emit('ENDGAME')
    const { plv } = SceneModel
    const { userLv } = UserModel.instance
    // `plv` is the level to compare with, and 0 means there is none. With `plv` 11 and a user now
    // at 12, the level window gets `lv` 11 and `lv1` 12. The reset below keeps a later result from
    // announcing the same level again.
    if (plv > 0 && userLv > plv) {
      MsgMgr.emit('CHECKFUNOPEN', UnlockReason.LEVEL, undefined, true)
      UIMgr.dispatch(UIEnums.LVUP, 'LVUP', { lv: plv, lv1: userLv })
    }
    SceneModel.plv = 0
    // The cells take their tags from these maps, so they are emptied only when the window closes.
    ChaosLabyrinthModel.dualItemMap = {}
    ChaosLabyrinthModel.firstItemMap = {}
  }
}

/** A defeat in the Guixu tower has cost a ticket. */
function showLostTicket(): void {
  ResMgr.loadPrefab('prefab/common/PiaoZiEffect', prefab => {
    // The text hangs on the main layer and not on this window, so closing the window doesn't take
    // it away. Without that layer nothing is shown.
    const float = stage.find(Layer.MAIN)?.add(ResMgr.instantiatePrefab(prefab)).need('', PiaoZiEffect)
    if (!float) return
    float.arrowsShow = false
    float.nameShow = false
    float.prevLblShow = false
    float.curLblColor = '#ff4848'
    float.updateView(DBMgr.row('itemsDB', ItemEnums.GUIXUQUAN)?.icon ?? '', '', '', '-1')
  })
}
