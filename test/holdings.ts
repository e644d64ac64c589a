import { UserModel } from '#model/UserModel.ts'
import { game } from './game.ts'

/** How many of an item the client believes the player has. */
export const heldOnClient = (item: number): number => UserModel.instance.getItemNum(item)

/** How many of an item the player has on the server. */
export const heldOnServer = (item: number): number => game.player.info.itemNumMap[item] ?? 0
