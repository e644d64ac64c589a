/*
 * Shows the state of the hero summon's two wishes, on their cards and as one caption. Both read
 * the wishes by slot number: a slot without an entry counts as locked, and a `reachTime` above 0
 * as fulfilled.
 */
import type { Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { showHeroFace } from './looks.ts'
import type { WishSlot } from './messages.ts'
import { heroOfItem, WISH_FEATURES, WISH_SLOTS } from './rules.ts'

export type SlotNumber = (typeof WISH_SLOTS)[number]

/** Fills the two `<WishCard>`s of a node. */
export function showWishSlots(holder: Node, wishes: ById<WishSlot>): void {
  for (const number of WISH_SLOTS) {
    const card = holder.need(`item${number}`)
    const slot = wishes[number]
    const role = heroOfItem(slot?.wishItem)
    card.need('lock').active = !slot
    // An item that leads to no hero counts as an empty slot, so the card offers to add one.
    card.need('add').active = !!slot && !role
    card.need('face').active = !!role
    card.need('finish').active = !!role && !!slot && slot.reachTime > 0
    if (role) showHeroFace(card.need('face'), role)
  }
}

export function pullsUntilUnlocked(slot: SlotNumber): number {
  // With 50 pulls wanted and 42 made, 8 remain; the result is not clamped, so it turns negative
  // past the threshold.
  const wanted = DBMgr.data.FunctionUnlockDB[WISH_FEATURES[slot]]?.parameter[0] ?? 0
  return wanted - UserModel.instance.info.callTotalNum
}

export function wishCaption(wishes: ById<WishSlot>): string {
  const slots = Object.values(wishes)
  if (!wishes[1]) return DBMgr.getLang(2055 /* 再求仙…次解锁 */, pullsUntilUnlocked(1))
  if (slots.some(({ reachTime }) => reachTime > 0)) return DBMgr.getLang(2058 /* 心愿达成，明日再续 */)
  return slots.some(({ wishItem }) => wishItem > 0)
    ? DBMgr.getLang(2057 /* 心愿生效中 */)
    : DBMgr.getLang(2056 /* 点击卡位，许下心愿 */)
}
