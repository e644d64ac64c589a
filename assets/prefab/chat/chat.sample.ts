/*
 * Opens the chat panel in its different states by writing histories straight into ChatMgr,
 * choosing the channel and then showing the panel. Two helpers do this for the world and for
 * private chats, and the guild case does it inline, inside a guild set up for it. Some cases go on
 * to tap a node or emit messages once the panel is open.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import type { ChatLineRecord } from '#managers/chat/messages.ts'
import { UserModel } from '#model/UserModel.ts'
import { chat } from '#modules/chat/chat.ts'
import { Channel } from '#modules/chat/sending.ts'
import { GUILD_PLAYER, inGuild } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME, chatLine, contact, STRONGEST_BOT } from '#src/dev/social.ts'
import { tapping } from '#src/dev/tapping.ts'

const own = (content: string) => chatLine(UserModel.instance.uId, UserModel.instance.userName, content)

function openWorld(lines: ChatLineRecord[]): void {
  ChatMgr.chats[1] = lines
  // The channel is kept on the class rather than on one panel, so each opener sets it before
  // showing the panel.
  chat.channel = Channel.WORLD
  UIMgr.show(UIEnums.CHAT)
}

/**
 * Contacts get consecutive ids from fId upwards, but only the first has a conversation. With no
 * names the conversation still exists and the contact list gains nobody.
 */
function openContacts(names: readonly string[]): void {
  const fId = STRONGEST_BOT
  // Read by position together with the words: the contact speaks first and last, the user in
  // between.
  const senders = [fId, UserModel.instance.uId, fId]
  const words = ['道友，今晚一起去归墟吗？', '好啊，等我先把阵容调一调{3}', '不见不散']
  for (const [index, name] of names.entries()) ChatMgr.privates[fId + index] = contact(fId + index, name)
  // The index doubles as the send time, so the three lines are stamped 0, 1 and 2 in order.
  ChatMgr.chats[3][fId] = words.map((content, sendTime) => ({
    fId,
    sendUId: senders[sendTime] ?? 0,
    sendTime,
    content,
  }))
  chat.channel = Channel.PRIVATE
  UIMgr.show(UIEnums.CHAT)
}

export default [
  { name: 'empty', open: () => openWorld([]), after: tapping('shurukuang/face') },
  {
    name: 'world',
    main: true,
    open: () =>
      openWorld([
        chatLine(19001, '云中君', '有人一起打青丘吗？', { tianDaoId: 3, userTitle: 1 }),
        { uId: 0, type: 2, chatExtData: '{"name1":"云中君","rIdList":[1001]}' },
        own('恭喜恭喜{1}{12}'),
        chatLine(19002, '白泽', '先把后羿升到三十级，再带上一位药师，青丘的迷阵就不难过了。'),
      ]),
  },
  {
    name: 'long',
    // Typed markup, braces without a plain meaning, a $& that String.replace would expand in a
    // replacement string, and fifty letters without a space all strain escaping and wrapping. The
    // second line has neither name nor words, and the third is nothing but twelve face codes.
    open: () =>
      openWorld([
        chatLine(19001, AWKWARD_NAME, `<color=#ff0000>{99}{x}$&</c>${'W'.repeat(50)}`, { tianDaoId: 6 }),
        chatLine(19002, '', ''),
        own('{42}'.repeat(12)),
      ]),
  },
  {
    name: 'guild',
    player: GUILD_PLAYER,
    open: inGuild(() => {
      ChatMgr.chats[2] = [chatLine(19001, '云中君', '仙盟的道友们，开宴啦{5}'), own('马上就来')]
      chat.channel = Channel.GUILD
      UIMgr.show(UIEnums.CHAT)
    }),
    // more lines in the world than its badge can count
    after() {
      // Each emit announces a message without adding a line to any history.
      for (let line = 0; line < 120; line++) MsgMgr.emit('WORLDCHAT')
    },
  },
  { name: 'no contacts', open: () => openContacts([]) },
  { name: 'contacts', open: () => openContacts(['云中君', '白泽', AWKWARD_NAME]) },
  {
    name: 'conversation',
    open: () => openContacts(['云中君']),
    after: tapping('private/list1/view/content/item/btn'),
  },
] satisfies Sample[]
