/*
 * Draws one table node from a banquet or from nothing: seat 1 is the host's and seats 2 to 4 are
 * the guests'. Nodes are used again for other pages, so each call sets every part on or off and
 * relies on nothing left from the call before.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { sameId } from '#utils/num.ts'
import { type BanquetTable, GUESTS } from './rules.ts'

const HOST_SCALE = 0.7
const NAME_COLORS = { own: '#c0ff6f', others: '#ffffff' }
const SEAT_PARTS = ['PlayerAvatar', 'bq_ghyh_zhu', 'lab_name']

interface Sitter {
  uId: number
  userName: string
  userPic: number
  userLv: number
  userHeadsFrame: number
}

/** Fills one table of the hall; without a banquet it is bare. */
export function showTable(node: Node, table: BanquetTable | undefined, maySit: boolean): void {
  node.need('caiping').active = table !== undefined
  if (table) {
    node.need('caiping', Sprite).src = `icon/${DBMgr.row('GuildBanquetDB', table.guildHoldBanquet.dish)?.icon}`
  }
  // Host and guests carry their ids under different names; both are brought to `uId` for
  // `showSeat`.
  const host = table && { ...table.guildHoldBanquet, uId: table.guildHoldBanquet.openUid }
  showSeat(node, 1, host)
  node.need('btn_ghyh_jia1').active = false
  node.need('PlayerAvatar1').scale = HOST_SCALE
  for (let guest = 0; guest < GUESTS; guest++) {
    const sitter = table?.guildApplyBanquetList[guest]
    // Guests count from 0 and seats from 1 with the host first, so guest 0 sits on seat 2.
    showSeat(node, guest + 2, sitter && { ...sitter, uId: sitter.applyUid })
    node.need(`btn_ghyh_jia${guest + 2}`).active = table !== undefined && !sitter && maySit
  }
}

function showSeat(node: Node, seat: number, sitter: Sitter | undefined): void {
  // Switched before the early return, so that an empty seat loses the sitter it showed before.
  for (const part of SEAT_PARTS) node.need(`${part}${seat}`).active = sitter !== undefined
  if (!sitter) return
  const { uId, userName, userPic, userLv, userHeadsFrame } = sitter
  node.need(`PlayerAvatar${seat}`, PlayerAvatar).updateView(uId, userPic, userLv, userHeadsFrame)
  const name = node.need(`lab_name${seat}`, Label)
  name.text = userName
  name.node.color = sameId(uId, UserModel.instance.uId) ? NAME_COLORS.own : NAME_COLORS.others
}
