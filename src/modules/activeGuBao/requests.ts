import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { ActiveGubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'

// The requests about active treasures. Records, badge and power follow a reply, whatever has become of the window.

declare module '#types' {
  interface Messages {
    /** Wakes one from its fragments; its record comes as a patch. */
    14802: { ask: { id: number }; answer: object }
    /** Raises the level that they share. */
    14803: { ask: object; answer: { lv: number } }
    14804: { ask: { id: number }; answer: { addActiveGubao: ActiveGubaoRecord } }
  }
  interface Events {
    /** One has been woken, or has gained a star. */
    ACTIVEGUBAOFINISH: []
    ACTIVEGUBAOSTARUPFINISH: []
  }
}

/** Seconds after which the rise of the power shows. */
const POWER_DELAY = { level: 0.1, star: 0.5 }

export function requestActivation(id: number, done: () => void): void {
  Http.send(14802, { id }, () => {
    done()
    RedMgr.updateRed(RedMgr.ACTIVEGUBAO)
  })
}

export function requestLevel(done: () => void): void {
  Http.send(14803, {}, ({ lv }) => {
    UserModel.instance.activeGubaoLv = lv
    done()
    RedMgr.updateRed(RedMgr.ACTIVEGUBAO)
    TickerMgr.setTimeout(POWER_DELAY.level, () => AttMgr.updateFight())
  })
}

export function requestStar(id: number, done: (record: ActiveGubaoRecord) => void): void {
  Http.send(14804, { id }, ({ addActiveGubao }) => {
    UserModel.instance.updateActiveGubaoMap(addActiveGubao)
    done(addActiveGubao)
    RedMgr.updateRed(RedMgr.ACTIVEGUBAO)
    MsgMgr.emit('ACTIVEGUBAOSTARUPFINISH')
    TickerMgr.setTimeout(POWER_DELAY.star, () => AttMgr.updateFight())
  })
}
