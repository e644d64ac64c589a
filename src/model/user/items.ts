import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { write } from '#utils/patch.ts'
import type { ById } from '../LoginSnapshot.ts'
import type { UserModel } from '../UserModel.ts'

/** Stores how many there are now of some items, as replies say it. */
export function updateItem({ itemNumMap }: UserModel, counts: ById<number> | null | undefined): void {
  for (const [id, count] of Object.entries(counts ?? {})) {
    if (count > 0) write(itemNumMap, id, count)
    else delete itemNumMap[id]
    if (id === String(ItemEnums.COIN)) MsgMgr.emit('UPDATECOIN')
    else if (id === String(ItemEnums.GOLD)) MsgMgr.emit('UPDATEGOLD')
    RedMgr.checkItemRed(id)
  }
}

/** The herbs in hand. */
export function herbs({ itemNumMap }: UserModel): ById<number> {
  return Object.fromEntries(
    Object.entries(itemNumMap).filter(([id]) => DBMgr.data.itemsDB[id]?.type === ItemTypeEnums.HERB),
  )
}

/** Vouchers that stand for an amount of money. */
export function getVoucherPrice(amount: Num): number {
  return Math.floor(num(amount) * num(DBMgr.setting('VOUCHER_PROPORTION')))
}

/** Draws left until a pool guarantees its result. */
export function getSummonNum({ info }: UserModel, pool: Num): number {
  return num(DBMgr.setting('HERO_CALL_GUARABTEE_NUM')) - (info.guaranteeProMap[pool] ?? 0)
}

export function setSummonNum({ info }: UserModel, draws: ById<number> | null | undefined): void {
  for (const [pool, count] of Object.entries(draws ?? {})) write(info.guaranteeProMap, pool, count)
}
