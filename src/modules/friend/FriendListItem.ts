/*
 * Fills one row of the friends list and reports a tap on its gift button as an event. The row does
 * not decide between collecting and giving; the page does that when it hears FRIENDRECEIVEORGIVE.
 */
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { PlayerBaseInfo } from './messages.ts'
import { PlayerRow } from './PlayerRow.ts'
import { presenceText } from './rules.ts'

const ONLINE_COLOR = '#409a43'
const OFFLINE_COLOR = '#71684e'

/**
 * Tests in the same order as the page's collectOrGive, so the picture matches what a tap does:
 * receive 1 shows collecting, whatever send is.
 */
function giftFrame({ receive, send }: PlayerBaseInfo): string {
  if (receive === 1) return 'an_friend_linqu'
  return send ? 'an_friend_zhensong2' : 'an_friend_zhensong'
}

/** A friend: since when he is away, and the button that collects his gift or gives him one. */
export class FriendListItem extends PlayerRow {
  private readonly status = this.need('status', Label)
  private readonly gift = this.need('an_friend_zhensong', Sprite)

  override onLoad(): void {
    this.tap('an_friend_zhensong', friend => MsgMgr.emit('FRIENDRECEIVEORGIVE', friend))
  }

  override showItem(friend: PlayerBaseInfo): void {
    super.showItem(friend)
    this.status.text = presenceText(friend)
    this.status.node.color = friend.online ? ONLINE_COLOR : OFFLINE_COLOR
    this.gift.src = `ui/friend#${giftFrame(friend)}`
  }
}
