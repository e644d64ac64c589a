/*
 * Asks the server for the creatures whenever the window starts, is flushed or hears that they have
 * changed, and draws a walking figure for each. The reply also switches the empty state and
 * refreshes the incubation countdown, which a timer then updates once a second. The buttons lead
 * on to other windows, and three of them carry red dots.
 */
import { clone, Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { incubationLeft } from './breeding/incubation.ts'
import { CreaturMoving } from './CreaturMoving.ts'
import { moveToLeftEdge } from './longScreen.ts'

const EGG = 5100
const BAG_CREATURE_TAB = 4

/** The mountain on which the player's creatures wander, and the way to all that can be done with them. */
export class CreaturlMainUI extends UIBase {
  private readonly countdown = this.need('countdown')
  private readonly figures = this.need('movingLayer')
  /** Of the creatures that walk about. */
  private kinds: readonly number[] = []

  override init(): void {
    this.popup = Entrance.POP
    for (const event of ['CREAATURUPDATETIME', 'CREATURRELEASESUCESS', 'NEWCREATURGET'] as const) {
      // All three events lead to a fresh request, so the figures follow the server's list and not
      // the event's data.
      this.hear(event, this.start)
    }
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnFanYu', () => UIMgr.show(UIEnums.BREEDINGHOUSE))
    this.tap('btnPeiYu', () => UIMgr.show(UIEnums.CREATURLVUP))
    this.tap('btnAtlas', () => UIMgr.show(UIEnums.CREATURTALENTATLAS))
    this.tap('btnWay', () => TipMgr.itemWay(EGG))
    this.tap('btnGather', () => UIMgr.dispatch(UIEnums.CREATURGATHERMAP, 'CREATURGATHERMAP', UserModel.instance.uId))
    this.tap('empty/touch', () => UIMgr.jumpPage(UIEnums.NEWBAG, BAG_CREATURE_TAB))
  }

  override onLoad(): void {
    RedMgr.bindRed(RedMgr.BREEDINGMAINHOUSE, this.need('btnFanYu/red'), this.uiname)
    RedMgr.bindRed(RedMgr.CREATURMAINFEEDENTEANCE, this.need('btnPeiYu/red'), this.uiname)
    RedMgr.bindRed(RedMgr.CREATURGATHER, this.need('btnGather/red'), this.uiname)
    moveToLeftEdge(this.need('title'))
    // The tick skips a hidden countdown. Once it has run out, the next reply handled in `start`
    // has to bring it back.
    this.schedule(() => this.countdown.active && this.showCountdown(), 1)
  }

  override flushData(): void {
    this.start()
  }

  override start(): void {
    this.request(13469, {}, ({ creaturList }) => {
      const kinds = (creaturList ?? []).map(({ creaturNo }) => creaturNo)
      this.need('empty').active = !kinds.length
      this.showCountdown()
      // as long as they are the same, they walk on
      if (kinds.join() !== this.kinds.join()) this.showFigures(kinds)
    })
  }

  /**
   * Replaces all figures, so the walkers begin anew. The caller compares the kinds as joined text,
   * in which order and duplicates count: 3,5 and 5,3 differ and lead to a redraw.
   */
  private showFigures(kinds: readonly number[]): void {
    // Remembered for the comparison with the next reply; without it every reply would restart the
    // walk.
    this.kinds = kinds
    this.figures.clear()
    for (const kind of kinds) {
      this.figures
        .add(clone(this.need('creaturPrefab')))
        .need('', CreaturMoving)
        .initCreatur(kind)
    }
  }

  private showCountdown(): void {
    // A `creaturTime` of 0 skips the calculation and gives 0 seconds, which hides the countdown.
    const seconds = SceneModel.creaturTime && incubationLeft(SceneModel.creaturTime)
    this.countdown.active = seconds > 0
    this.countdown.need('timeLbl', Label).text = DateUtil.secondsFormat(seconds)
  }
}
