/*
 * Plays a guild's banquet hall as a host, as a paying guest and as a guest who comes too late.
 * Before each test a fresh player with 1000 GOLD is logged in and put in a guild, so the balances
 * expected below are what is left of that sum. The tests mostly tap nodes found by their path,
 * then read the windows or the holdings on the server. Where time or other members matter, they
 * skip the clock or edit the server's world directly.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GUESTS } from '#modules/guildBanquet/rules.ts'
import { isBot } from '#server/bots.ts'
import { openBanquets } from '#server/guilds/banquet.ts'
import { memberIds, ownGuild } from '#server/guilds/guilds.ts'
import { middle } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { joinGuild } from '#test/guild.ts'
import { heldOnServer } from '#test/holdings.ts'
import { openFeatures } from '#test/tables.ts'

const { GUILDBANQUET: HALL, GUILDBANQUETMENU: MENU, GUILDBANQUETTABLETIP: TABLE, GETITEMTIP } = UIEnums
const { GOLD, COIN, GONGHUIBI } = ItemEnums
const at = (path: string) => `${HALL}:${path}`
const shown = (path: string) => client.node(at(path)).active

beforeEach(async () => {
  openFeatures(Feature.GUILD)
  await game.login({ level: 30, items: { [GOLD]: 1000, [COIN]: 100_000 } }, { edit: joinGuild })
})

test('a host pays once, invites by a plain line, gets something for each guest, and may sit again the next day', async () => {
  await game.open(HALL)
  await game.tap(at('btn_ghyh_yanhuikaixi'))
  await game.tap(`${MENU}:dish2/pulic_btn_yellow`)
  // The window closes after the first payment, so this second tap may find no button; the catch
  // lets the test go on to the balance. One payment of 100 leaves 900, two would leave 800.
  await game.tap(`${MENU}:dish2/pulic_btn_yellow`).catch(() => {})
  expect([heldOnServer(GOLD), heldOnServer(GONGHUIBI), UIMgr.isShow(MENU)]).toEqual([900, 40, false])
  UIMgr.hide(GETITEMTIP)
  expect([shown('dk_ghyh_yaoqing'), shown('btn_ghyh_yanhuikaixi')]).toEqual([true, false])

  // The first send is refused and later ones succeed. Three taps follow, yet two calls are
  // expected: the refused one brings no message 1609, the second does, and the third does not
  // reach ChatMgr.
  const send = vi.spyOn(ChatMgr, 'send').mockReturnValueOnce(false).mockReturnValue(true)
  await game.tap(at('dk_ghyh_yaoqing/btn_ghyh_yaoqing'))
  expect(client.seesLang(1609)).toBe(false)
  for (const _ of [1, 2]) await game.tap(at('dk_ghyh_yaoqing/btn_ghyh_yaoqing'))
  expect([client.seesLang(1609), send.mock.calls.length]).toEqual([true, 2])
  expect(send).toHaveBeenLastCalledWith(12704, { content: '我摆下了沧海鲜宴，快来赴宴！' })

  await game.skipTo(game.now + 10 * MINUTE_MS)
  await game.ask(12530, {})
  const thanks = Object.values(game.player.notes.mails).filter(({ mailTitle }) => mailTitle === '宴席回礼')
  expect(thanks.map(({ reward }) => reward)).toEqual(Array(3).fill(`${GONGHUIBI}:20`))
  await expect(game.ask(12532, { banquetId: 1, courtesy: 1 })).rejects.toThrow('入席')

  await game.skipTo(game.now + DAY_MS)
  await game.ask(12531, { dish: 1 })
  game.expectInSync()
})

test('a guest with a gift gets the dish twice, at a price that the guild has lowered', async () => {
  // The parameter counts in ten-thousandths: 770 takes off 0.077 and leaves 0.923 of the price. A
  // copy goes into the table, so the original row keeps its values.
  const skill = { ...DBMgr.data.GuildSkillDB[1], effectType: 2, parameter: [GOLD, 770] }
  Object.assign(DBMgr.data.GuildSkillDB, { 1: skill })
  await game.edit(player => {
    for (const guild of Object.values(player.editWorld('guilds').all))
      guild.skills = { 1: { activate: 1, schedule: 0 } }
  })
  await game.ask(12541, {})
  await game.skipTo(game.now + 4 * MINUTE_MS)
  await game.open(HALL)
  // the mark of a free seat leaves the tap to its table
  const { x, y } = middle(client.node(at('page/table1/btn_ghyh_jia4')))
  expect(stage.touches.at(x, y)?.name).toBe('table1')
  await game.tap(at('page/table1'))
  // The price of 40 falls to 36.92 and is charged as 37, which leaves 963 of 1000.
  await game.tap(`${TABLE}:can/item2/btn`)
  // 40 x 0.923 = 36.92
  expect([heldOnServer(GOLD), heldOnServer(GONGHUIBI)]).toEqual([963, 40])
  UIMgr.hide(GETITEMTIP)
  await game.tap(at('page/table1'))
  expect(client.read(`${TABLE}:not/lb`)).toBe(DBMgr.getLang(1607))
  game.expectInSync()
})

test('who finds the last seat taken is back in the hall, where the table is full', async () => {
  await game.open(HALL)
  await game.tap(at('page/table1'))
  // The seats are filled on the server while the tip is already open, so the client still offers
  // one until the tap below.
  game.server.edit(game.player.uId, player => {
    const others = memberIds(ownGuild(player)).filter(isBot)
    for (const table of openBanquets(player).tables) table.guests = others.slice(0, GUESTS)
  })
  await game.tap(`${TABLE}:can/item2/btn`)
  expect([UIMgr.isShow(TABLE), shown('page/table1/btn_ghyh_jia4')]).toEqual([false, false])
})
