import type { Attribute } from '#db/AttritubeDB.ts'
import { type Node, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { isMainHero } from '#managers/red/heroes.ts'
import type { WeaponRecord, WeaponRefitRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { setRedDotImgByType } from '#utils/redDot.ts'
import { starRowOf } from './rules.ts'

// What all windows of the artifact read of the player, and draw alike.

/** The numbers of the recast lines. */
export const LINES = [1, 2] as const

/** A hero without a record shows an untouched artifact. */
export function weaponOf(heroId: number): WeaponRecord {
  return UserModel.instance.weaponMap[heroId] ?? { heroId, lv: 0, starLv: 0, realmLv: 0 }
}

export function lineOf(hero: number, line: number): WeaponRefitRecord | undefined {
  return UserModel.instance.weaponRefitMap[hero]?.[line]
}

export const attributeName = (key: string): string => AttMgr.attName[key] ?? DBMgr.getLang(key)

/** The two attributes of an artifact, as the attribute sums count them. */
export function attributesOf({ heroId, lv, starLv, realmLv }: WeaponRecord): [key: string, value: number][] {
  const pairs = DBMgr.weaponLvUp(heroId, lv)?.baseAttribute ?? []
  return pairs.map(([key]) => [key, Math.floor(AttMgr.weaponAtt(key as Attribute, heroId, lv, starLv, realmLv))])
}

export function showArtifact(picture: Node, hero: number, star: number): void {
  const row = starRowOf(hero, star)
  picture.need('', Sprite).src = row ? `yibao/${row.icon}` : ''
}

/** What can be done for a main hero is the more urgent. */
export function showBadge(button: Node, isOn: boolean, hero: number): void {
  const { MARK, YELLOW } = GameEnum.RedDotTypeEnum
  const badge = button.need('red')
  badge.active = isOn
  if (isOn) setRedDotImgByType(isMainHero(hero) ? MARK : YELLOW, badge)
}
