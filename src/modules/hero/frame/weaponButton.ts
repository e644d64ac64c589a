/*
 * Redraws the artifact button from the artifact table and the player's `weaponMap`, setting its
 * parts anew on each call so that one button can serve different heroes, and hides it for a hero
 * without an artifact.
 */
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroModel } from '../HeroModel.ts'
import type { Role } from '../heroLooks.ts'

const LOCKED_GROUND = 'dk_yxxq_shenbinghui'
const OTHER_GROUND = 'dk_yxxq_shenbingzi'

/** The button beside a hero that shows his artifact, or the stars that open the artifacts. */
export function showWeaponButton(button: Node, role: Role): void {
  const weapon = DBMgr.data.WeaponDB[HeroModel.getMinWeaponId(role.id)]
  button.active = weapon !== undefined
  if (!weapon) return
  const isOpen = HeroModel.checkWeaponUnlock(role.id)
  // A hero without a record counts as level 0 with 0 stars, which hides both parts below.
  const { lv = 0, starLv = 0 } = UserModel.instance.weaponMap[role.id] ?? {}
  const icon = button.need('icon', Sprite)
  icon.src = `icon/${DBMgr.row('itemsDB', weapon.itemIconId)?.icon}`
  icon.grey = !isOpen
  const ground = isOpen ? (HeroModel.weaponBtn[role.quality] ?? OTHER_GROUND) : LOCKED_GROUND
  button.need('', Sprite).src = `ui/hero#${ground}`
  button.need('lb1', Label).text = isOpen ? '' : DBMgr.getLang(1262 /* …星 */, HeroModel.weaponUnlockStarLv(role.id))
  button.need('lv').active = isOpen && lv > 0
  button.need('lv/lb', Label).text = `+${lv}`
  button.need('stars').active = isOpen && starLv > 0
  // This strip backs either the unlock text or the stars, so an open artifact with 0 stars goes
  // without it.
  button.need('dk_yxxq_shenbingxinshu').active = !isOpen || starLv > 0
  HeroModel.heroWewaponStar(button.need('stars'), starLv)
}
