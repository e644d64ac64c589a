/*
 * Hands made-up push messages to the handlers of connectChat and checks that a sender called
 * __proto__ gets neither into the maps nor at their prototypes.
 */
import { expect, test, vi } from 'vitest'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { connectChat } from '#modules/mainui/chat.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'

useTables()

test('private lines whose sender is no player id are dropped and change no prototype', () => {
  usePlayer()
  vi.spyOn(ChatMgr, 'connect').mockImplementation((_, opened) => opened?.())
  vi.spyOn(ChatMgr, 'send').mockReturnValue(true)
  const listen = vi.spyOn(ChatMgr, 'addRspd')
  connectChat()
  // Runs the handler that connectChat registered for the id, as an incoming message would.
  const push = (id: number, data: object) =>
    Reflect.apply(listen.mock.calls.find(([one]) => one === id)![1], undefined, [data])
  const intruder = { uId: '__proto__', name: '甲' }
  push(12706, { fList: null, contentMap: null })
  push(12706, { fList: [intruder, { uId: 7 }], contentMap: null })
  push(12705, { chatPrivateContent: { fId: '__proto__' } })
  push(12705, { chatPrivateContent: { fId: 8 }, chatUserInfo: intruder })
  // Of the senders, 7 is left; 8 is dropped because its user info names the intruder.
  for (const map of [ChatMgr.privates, ChatMgr.chats[3]]) {
    expect([Object.keys(map), Object.getPrototypeOf(map)]).toEqual([['7'], Object.prototype])
  }
})
