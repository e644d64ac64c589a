import type { Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { showButtonPrice, showPurse, showQuietItem } from '#modules/summon/looks.ts'
import { heroOfItem } from '#modules/summon/rules.ts'
import type { Num } from '#types'
import { popupChain, popupsFor } from '#utils/popupChain.ts'
import { forgePrice } from './rules.ts'
import { WeaponSummonModel } from './WeaponSummonModel.ts'

export const FORGE_BUTTONS = [
  ['one', 'btnOne'],
  ['five', 'btnFive'],
] as const

/** The purse and the prices of the two buttons below a node. */
export function showForgeCurrency(holder: Node): void {
  showPurse(holder.need('huobiItem'), ItemEnums.DAOYUNJINGSHI)
  for (const [kind, button] of FORGE_BUTTONS) {
    showButtonPrice(holder.need(button), forgePrice(kind), ItemEnums.DAOYUNJINGSHI)
  }
}

export function artifactPicture(artifact: Num): string {
  const weapon = DBMgr.data.WeaponDB[heroOfItem(artifact)?.weaponID[0] ?? 0]
  return weapon ? `yibao/${weapon.icon}` : ''
}

/** An artifact's cell, with the stars that its hero's own weapon has. */
export function showArtifact(holder: Node, artifact: Num): void {
  const stars = UserModel.instance.weaponMap[heroOfItem(artifact)?.id ?? 0]?.starLv ?? 0
  showQuietItem(holder, artifact).setStars(stars > 0, stars)
}

/** Presents the artifacts that the latest draw brought for the first time, one after the other. */
export function drawResponseThen(done: () => void): void {
  popupChain(popupsFor(WeaponSummonModel.newWeaponList, TipMgr.newWeaponTip), done)
}
