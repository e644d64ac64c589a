/*
 * Links the summon screens through a row of entries, each of which opens its window. The screen
 * that carries the menu calls open, which binds badges and taps and draws the entries. They are
 * drawn again at each GAMEDAYREADY, because locks and the event can change with the day.
 */
import { Countdown } from '#common/Countdown.ts'
import { timeLeftText } from '#common/timeLeft.ts'
import { Component, Label, type Node, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'

interface Entry {
  window: WindowId
  /** While this feature is locked, the entry has the grey form of its frame. */
  lock?: { feature: number; frame: string }
}

/**
 * The position counts: entry n belongs to the node `item` + n and to badge n of bottomMenuReds.
 * The event has to stay first, because eventEntry is bound to item0.
 */
const ENTRIES: readonly Entry[] = [
  { window: UIEnums.NEWHEROACTYSUMMON },
  { window: UIEnums.SUMMON },
  { window: UIEnums.HEAVENLYGATESUMMON, lock: { feature: Feature.HEAVENLY_GATE, frame: 'dk_shoushentai_tmqyrk' } },
  { window: UIEnums.WEAPONSUMMON, lock: { feature: Feature.ARTIFACT_SUMMON, frame: 'dk_shoushentai_lydbrk' } },
]

/** The menu by which the summon screens lead to each other. */
export class SummonMenu extends Component {
  private readonly eventEntry = this.need('view/content/item0')

  constructor() {
    super()
    MsgMgr.on('GAMEDAYREADY', this.showEntries, this)
    // Takes the listener off again with the same function and target, so that a menu which has
    // ended is not called any more.
    this.atEnd(() => MsgMgr.off('GAMEDAYREADY', this.showEntries, this))
  }

  /** `own` is the screen that carries it; `leave` closes that once another one is ready. */
  open(own: WindowId, leave: () => void): void {
    // Meant to run once per menu, since each run adds further touch listeners. The entry of the
    // carrying screen gets none, so tapping it does nothing.
    for (const [index, { window }] of ENTRIES.entries()) {
      const item = this.need(`view/content/item${index}`)
      const badge = NewHeroActyModel.bottomMenuReds[index]
      if (badge) RedMgr.bindRed(badge, item.need('red'), own)
      if (window !== own) item.on('touchend', () => UIMgr.show(window, leave))
    }
    this.showEntries()
  }

  /** The event is gone once its time is up, and back with its next run. */
  private showEntries(): void {
    for (const [index, { lock }] of ENTRIES.entries()) {
      if (lock) showLock(this.need(`view/content/item${index}`), lock)
    }
    this.eventEntry.active = NewHeroActyModel.isShowSummonActyBtn()
    if (!this.eventEntry.active) return
    this.eventEntry.need('timeGroup').active = true
    // The time left is in seconds and the server time in milliseconds: 3600 seconds left put the
    // end 3,600,000 ms ahead.
    const end = UserModel.instance.servertime + NewHeroActyModel.getSummonActySurplusTime() * SECOND_MS
    const ended = () => {
      this.eventEntry.active = false
    }
    Countdown.start(this.eventEntry.need('timeGroup/timeLbl'), end, { format: timeLeftText, ended })
  }
}

/**
 * A locked entry takes the frame name with `hui` added and shows the unlock hint in the label that
 * the event entry uses for its countdown. Once the feature is open, the group with that label is
 * hidden.
 */
function showLock(item: Node, { feature, frame }: NonNullable<Entry['lock']>): void {
  const isOpen = SceneModel.funOpen(feature)
  item.need('itemBg', Sprite).src = `ui/summonPublic#${frame}${isOpen ? '' : 'hui'}`
  item.need('timeGroup').active = !isOpen
  item.need('timeGroup/timeLbl', Label).text = DBMgr.data.FunctionUnlockDB[feature]?.clew ?? ''
}
