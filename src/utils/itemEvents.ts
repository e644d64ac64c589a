/*
 * Turns a map of changed items into events that carry no counts, so listeners have to look these
 * up themselves. `optData` calls it after the patch has been applied, when the new counts are in
 * place. Each id that itemsDB knows emits the event of its currency, if it has one, and then goes
 * to `RedMgr`.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'

interface CurrencyEvents {
  UPDATECOIN: []
  UPDATEGOLD: []
  UPDATESOULSPAR: []
  UPDATECHOUKA: []
  UPDATEMINGSHI: []
  UPDATEGUIXUQUAN: []
  UPDATEGONGHUIBI: []
  UPDATEHUANGJING: []
  UPDATEJINJUE: []
  FLYBI: []
  STOREACTIVITYSHOPHUIBI: []
}

declare module '#types' {
  interface Events extends CurrencyEvents {
    /** Some item counts changed; the events of single currencies came before. */
    COMMONITEMCHANGE: []
  }
}

/**
 * Three items share STOREACTIVITYSHOPHUIBI, so a change of two of them emits it twice.
 */
const currencies = new Map<number, keyof CurrencyEvents>([
  [ItemEnums.COIN, 'UPDATECOIN'],
  [ItemEnums.GOLD, 'UPDATEGOLD'],
  [ItemEnums.SOULSPAR, 'UPDATESOULSPAR'],
  [ItemEnums.CHOUKA, 'UPDATECHOUKA'],
  [ItemEnums.MINGSHI, 'UPDATEMINGSHI'],
  [ItemEnums.GUIXUQUAN, 'UPDATEGUIXUQUAN'],
  [ItemEnums.GONGHUIBI, 'UPDATEGONGHUIBI'],
  [ItemEnums.HUANGJING, 'UPDATEHUANGJING'],
  [ItemEnums.JINJUE, 'UPDATEJINJUE'],
  [ItemEnums.FLYBI, 'FLYBI'],
  [ItemEnums.HEROBI, 'STOREACTIVITYSHOPHUIBI'],
  [ItemEnums.GUBAOBI, 'STOREACTIVITYSHOPHUIBI'],
  [ItemEnums.DUANZAOBI, 'STOREACTIVITYSHOPHUIBI'],
])

/** Tells everybody which items have another count now; the map's names are their ids. */
export function emitToChangeItem(itemMap: object): void {
  for (const id of Object.keys(itemMap)) {
    if (!DBMgr.data.itemsDB[id]) {
      flog.log(`找不到道具：${id}`)
      continue
    }
    // `Object.keys` yields texts, but the map is keyed by numbers: without `Number` no currency
    // would match.
    const event = currencies.get(Number(id))
    if (event) MsgMgr.emit(event)
    RedMgr.checkItemRed(id)
  }
  MsgMgr.emit('COMMONITEMCHANGE')
}
