import { ItemEnums } from '#enums/ItemEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import type { ServerRecord } from './gateway.ts'

// What the publisher's SDK is told about the player. It reads the members in their order.

/** A fast login is there before the tables from which it is worked out. */
const power = () => (DBMgr.inited ? AttMgr.totalFight : 0)

/** An order that is to be paid. */
export function payment(row: Row<'RechargeDB'>, orderId: string, server: ServerRecord): Record<string, Num> {
  const { userLv, userName, uId } = UserModel.instance
  return {
    rid: Global.playerId,
    ProductName: row.productName,
    PayMoney: row.price,
    gamecno: orderId,
    ExtraParams: row.priceParameter,
    sname: server.name,
    lv: userLv,
    name: userName,
    ProdectId: row.priceParameter,
    sid: server.id,
    id: uId,
    ProductDesc: row.productDesc,
  }
}

/** The player's role. `newUser` says whether he has just made it, where the SDK wants to know. */
export function roleInfo(server: ServerRecord, newUser?: boolean): string {
  const user = UserModel.instance
  const guild = user.inGang ? user.guildMember?.guild : 0
  return JSON.stringify({
    sid: server.id,
    sname: server.name,
    id: user.uId,
    time: user.logindata?.registerTime,
    name: user.userName || 'null',
    lv: user.userLv,
    gold: user.gold,
    power: power(),
    balance: 5000,
    vip: 1,
    logintime: user.logindata?.lastLogoutTime,
    partyId: guild,
    partyName: '',
    partyRoleId: guild ? user.uId : 0,
    partyRoleName: '',
    ...(newUser !== undefined && { newUser: newUser ? '1' : '0' }),
  })
}

/** What goes along with every analytics event. Before the login to a game server there is no player. */
export function superProperties(channel: string, server?: ServerRecord): string {
  const user = UserModel.instance
  const player = Global.isLogin ? user.logindata : undefined
  return JSON.stringify({
    channel,
    sever_id: String((player && server?.id) ?? 0),
    role_id: String(player?.uId ?? 0),
    role_name: player ? user.userName : '',
    role_level: player ? user.userLv : 0,
    coin: player ? user.getItemNum(ItemEnums.COIN) : 0,
    diamond: player ? user.gold : 0,
    current_power: player ? power() : 0,
    guild_id: String((player && user.guildMember?.guild) ?? ''),
    game_version: Global.version,
    tarvouid: Global.sdkloged ? Global.playerId : '',
    month_card_days: player?.loginAdditionInfo.monthResidueDay ?? 0,
    current_dungeon_id: player ? user.maxCheckpointId : 0,
    current_tower_level: player ? user.maxGuiXuStorey : 0,
  })
}
