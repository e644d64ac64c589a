/*
 * Sells or gives away quick battles and hands the result on to be shown. On opening it draws the
 * offer from the idle state already held, if there is one, then asks the server and draws again. A
 * tap passes the checks for uses, gold and the clue limit before the request goes out under a lock
 * that all instances share. The reply updates the counts, closes the window and goes out with
 * FASTFIGHT, together with the player's choice to skip the run.
 */
import { Label, platform } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { HangUpData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { num, sameId } from '#utils/num.ts'
import { askIdleState, confirmClues, levelNow, levelsBefore } from './idleIncome.ts'
import { clueLimit, quickBattleMinutes, quickBattlePrice } from './rules.ts'

/**
 * Keyed by player, so that accounts on one device keep their own choice.
 */
const skipKey = () => `${UserModel.instance.uId}isSkipAnimation`

function usesLeft({ freeFastNum, fastNum }: HangUpData): { free: number; paid: number } {
  return {
    free: Math.max(0, SceneModel.fastPanelfreeTotalNum - freeFastNum),
    paid: Math.max(0, SceneModel.fastPanelUseTotalNum - fastNum),
  }
}

/**
 * The clue rate a minute times the minutes of one battle: 2 a minute over 120 minutes make 240.
 * Without a clue rate the gain is 0, and confirmClues then asks nothing.
 */
function clueGain(): number {
  const rate = UserModel.instance.threadCheckpoints?.timeReward.find(([item]) => sameId(item, ItemEnums.CLUE))
  return num(rate?.[1]) * quickBattleMinutes()
}

/** The free ones come first: who reopens the window before the reply must not pay for the next one unawares. */
const battleLock = {}

/** Offers the next quick battle: two hours of idle income at once. */
export class FastPanel extends UIBase {
  private readonly tick = this.need('pass/btn_bag_dagou')
  /** The price of the next paid one. */
  private _consume = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btn', this.btnHandler)
    this.tap('btn1', this.btnHandler)
    this.tap('btnUnuse', this.btnHandler)
    this.tap('pass', this.passHandler)
  }

  override start(): void {
    this.tick.active = platform.storage.get(skipKey()) === 'true'
    if (SceneModel.hangupdata) this.showOffer(SceneModel.hangupdata)
    // What the strip has polled may be missing, or of yesterday.
    this.askOffer()
  }

  override flushData(): void {
    this.askOffer()
  }

  private askOffer(): void {
    askIdleState(this.whileOpen(this.showOffer))
  }

  private showOffer(idle: HangUpData): void {
    const { free, paid } = usesLeft(idle)
    this._consume = quickBattlePrice(idle.fastNum)
    // Exactly one of the three buttons shows: free uses go first, then paid ones, then the one for
    // none left.
    this.need('btn').active = free > 0
    this.need('btn1').active = !free && paid > 0
    this.need('btnUnuse').active = !free && !paid
    this.need('btn1/label', Label).text = this._consume
    this.need('times', Label).text = (free || paid) + DBMgr.getLang(1147 /* 次 */)
  }

  /**
   * A free use skips the gold check; a paid one must pass it before the question about clues comes
   * up.
   */
  btnHandler(): void {
    if (!SceneModel.hangupdata) return
    const { free, paid } = usesLeft(SceneModel.hangupdata)
    if (!free && !paid) TipMgr.langTip(1107 /* 今日快速战斗次数已用… */)
    else if (free || TipMgr.checkGold(this._consume)) confirmClues(clueGain(), clueLimit(), go => this.getRqts(go))
  }

  /**
   * Receives the answer of confirmClues; a refusal closes the window without a request.
   */
  getRqts(go = true): void {
    if (go) lockDuringRequest(battleLock, () => this.fight())
    else this.hide()
  }

  private fight(): void {
    // Must be read before sending, because the level will have changed by the time the rewards are
    // shown.
    const before = levelNow()
    const close = this.whileOpen(this.hide)
    Http.send(10113, {}, reply => {
      const { fastNum, freeFastNum } = reply
      const skipsRun = this.tick.active
      reply.earningeItemMap ??= {}
      // Keyed by the reply object itself, so the very same object has to travel through the events
      // for FastRewards to find its entry.
      levelsBefore.set(reply, before)
      // Keeps the held counts current, so that a reopened window does not first offer a use that
      // is gone.
      if (SceneModel.hangupdata) Object.assign(SceneModel.hangupdata, { fastNum, freeFastNum })
      MsgMgr.emit('UPDATEGOLD')
      close()
      MsgMgr.emit('FASTFIGHT', skipsRun, reply)
      AttMgr.updateFight()
    })
  }

  passHandler(): void {
    this.tick.active = !this.tick.active
    platform.storage.set(skipKey(), String(this.tick.active))
  }
}
