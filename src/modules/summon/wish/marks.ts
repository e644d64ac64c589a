import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { WishSlot } from '../messages.ts'
import { lacksHero, onHeroTouch, showMarks } from './controls.ts'

/** A hero in the hero summon's wish list: his card, and the wishes that are being edited. */
export interface WishEntry {
  itemId: number
  CallWish: ById<WishSlot>
}

/** Marks a hero by what the wishes say of him, and lets a tap on `touched` wish for him or take the wish back. */
export function bindWish(marks: Node, touched: Node, { itemId, CallWish }: WishEntry, cell: object): void {
  const hero = DBMgr.heroItemIdToRoleId(itemId)
  const slots = Object.values(CallWish).filter(({ wishItem }) => wishItem === itemId)
  const finish = slots.some(({ reachTime }) => reachTime > 0)
  showMarks(marks, { noHave: lacksHero(hero), selected: slots.length > 0 && !finish, finish })
  onHeroTouch(touched, hero, () => MsgMgr.emit('SUMMONWISHSETING', itemId, cell))
}
