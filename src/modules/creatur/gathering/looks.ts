/*
 * Small helpers that turn ids and ore rows into what the gathering windows show. oreOf finds the
 * row, and yieldOf picks the item and count that the name and the cell are drawn from.
 */
import { ItemView } from '#common/ItemView.ts'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Label, type Node } from '#engine'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { PlayerFace } from '../messages.ts'
import { type Ore, yieldOf } from './rules.ts'

/**
 * A free point has null or undefined as its gatherer, which doesn't match the player's id.
 */
export const isMe = (uId: number | null | undefined): boolean => uId === UserModel.instance.uId

/**
 * Times already past are held at zero: -3 is formatted as 0.
 */
export const clockText = (seconds: number): string => DateUtil.secondsFormat(Math.max(0, seconds), 'm:s')

/**
 * A missing id or 0 gives undefined without a lookup, so callers can pass an empty point's oreId.
 */
export const oreOf = (id: number | null | undefined): Ore | undefined =>
  id ? DBMgr.row('CreaturCollectingDB', id) : undefined

export const itemNameOf = (ore: Ore): string => DBMgr.row('itemsDB', yieldOf(ore)[0])?.name ?? ''

/** Fills an `<OreCell>`. */
export function showOre(cell: Node, ore: Ore, showtip = false): void {
  const [id, num] = yieldOf(ore)
  Object.assign(ItemView.in(cell.need('item')), { id, num, showtip })
  cell.need('lvLbl', Label).text = `${ore.level}${DBMgr.getLang(1000 /* 级 */)}`
}

export function showFace(row: Node, { uId, userPic, userLv, userHeadsFrame }: Omit<PlayerFace, 'userName'>): void {
  row.need('PlayerAvatar', PlayerAvatar).updateView(uId, userPic, userLv, userHeadsFrame)
}
