import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { ById, HeroRecord, WeaponRecord, WeaponRefitRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'

// The requests that make an artifact grow. A reply is stored first, whatever has become of the window that asked.

type OfHero = { heroId: number }
type Paid = { itemNumMap: ById<number> }
/** The artifacts of other heroes may have followed. */
type Enhancing = { ask: OfHero; answer: Paid & { updateWeaponList: WeaponRecord[] } }

declare module '#types' {
  interface Messages {
    /** One level, the next order, and as many levels as can be paid. */
    10203: Enhancing
    10218: Enhancing
    10219: Enhancing
    /** The next star. */
    10204: {
      ask: OfHero
      answer: Paid & { weapon: WeaponRecord; hero?: HeroRecord; addWeaponRefitMap?: ById<WeaponRefitRecord> }
    }
    /** Rolls a result for a line, and takes or drops it. */
    10205: { ask: OfHero & { location: number }; answer: Paid & { weaponRefit: WeaponRefitRecord } }
    10212: { ask: OfHero & { location: number; isNew: boolean }; answer: { weaponRefit: WeaponRefitRecord } }
  }
  interface Events {
    /** An artifact has changed: in anything, in its level or order, in its recast lines. */
    YIBAOUPDATE: []
    YIBAOQIANGHUAUPDATE: []
    YIBAOUPDATEREFIT: []
  }
}

export const Enhance = { LEVEL: 10203, ORDER: 10218, ALL_LEVELS: 10219 } as const
export type Enhance = (typeof Enhance)[keyof typeof Enhance]

export function requestEnhance(kind: Enhance, heroId: number, done: () => void): void {
  Http.send(kind, { heroId }, ({ updateWeaponList, itemNumMap }) => {
    const user = UserModel.instance
    for (const weapon of updateWeaponList ?? []) user.weaponMap[weapon.heroId] = weapon
    user.updateItem(itemNumMap)
    done()
  })
}

export function requestRefine(heroId: number, done: () => void): void {
  Http.send(10204, { heroId }, ({ weapon, hero, itemNumMap, addWeaponRefitMap }) => {
    const user = UserModel.instance
    user.weaponMap[weapon.heroId] = weapon
    // his power from before is what the banner counts from
    if (hero) user.heroMap[hero.heroId] = { ...hero, clientfight: user.heroMap[hero.heroId]?.clientfight }
    user.updateItem(itemNumMap)
    Object.assign(storedLines(heroId), addWeaponRefitMap)
    done()
  })
}

export function requestRecast(heroId: number, location: number, done: () => void): void {
  Http.send(10205, { heroId, location }, ({ weaponRefit, itemNumMap }) => {
    UserModel.instance.updateItem(itemNumMap)
    storedLines(heroId)[weaponRefit.location] = weaponRefit
    done()
  })
}

export function requestDecision(heroId: number, location: number, isNew: boolean, done: () => void): void {
  Http.send(10212, { heroId, location, isNew }, ({ weaponRefit }) => {
    storedLines(heroId)[weaponRefit.location] = weaponRefit
    done()
  })
}

/** For a change whose window has closed before it could tell anybody. */
export function announceChange(heroId: number): void {
  MsgMgr.emit('YIBAOUPDATE')
  AttMgr.updateSubFight(heroId)
}

function storedLines(heroId: number): ById<WeaponRefitRecord> {
  const { weaponRefitMap } = UserModel.instance
  weaponRefitMap[heroId] ??= {}
  return weaponRefitMap[heroId]
}
