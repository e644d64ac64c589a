import type { ChatContactRecord, ChatLineRecord } from '#managers/chat/messages.ts'
import type { PlayerBaseInfo } from '#modules/friend/messages.ts'

/** Made-up players of the first game server. A grown player has the strongest as a friend, and not the other one. */
export const STRONGEST_BOT = 19001
export const STRANGER_BOT = 19020

/** What a layout has to bear: markup, braces, a replacement pattern and no end. */
export const AWKWARD_NAME = `<size=60>{0}$&${'名字很长'.repeat(12)}`

export const chatLine = (
  uId: number,
  name: string,
  content: string,
  more?: Partial<ChatLineRecord>,
): ChatLineRecord => ({
  uId,
  name,
  content,
  type: 0,
  head: 1,
  lv: 30,
  userHeadsFrame: 1,
  ...more,
})

export const contact = (uId: number, name: string, lastSendTime = 0): ChatContactRecord => ({
  uId,
  name,
  userPic: 1,
  userLv: 30,
  userHeadsFrame: 1,
  lastSendTime,
})

export const friend = (uId: number, name: string, more?: Partial<PlayerBaseInfo>): PlayerBaseInfo => ({
  uId,
  name,
  userPic: 1,
  userLv: 30,
  userHeadsFrame: 1,
  fightValue: 123_456,
  ...more,
})
