/*
 * Plays five draws, each with its button, request and closing tap, and checks when the news of the
 * player's own luck appears. The first test holds the draw's reply, sends the news ahead of it and
 * expects silence until the result has been tapped away. The second makes the result and popup
 * prefabs fail to load and expects the news to come through nevertheless.
 */
import { afterEach, expect, test } from 'vitest'
import { assets, sources } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { tellWorld } from '#server/kit.ts'
import { reachable } from '#src/dev/nodes.ts'
import { useSources } from '#src/sources.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

/** When the push channel is open. */
const CHAT_OPENS = 3
const { NEWHEROTIP, GETGUBAOTIP, NEWWEAPONTIP } = UIEnums

/** Each draw's button, its request, and what has to be seen and tapped before the news. */
const draws = [
  [`${UIEnums.SUMMON}:btn2`, 10605, `${UIEnums.SUMMONRESULT}:btn1`],
  [`${UIEnums.NEWHEROACTYSUMMON}:btnTen`, 15103, `${UIEnums.NEWHEROACTYSUMMONRESULT}:btnConfirm`],
  [`${UIEnums.HEAVENLYGATESUMMON}:controls/info/btnTen`, 14451, `${UIEnums.HEAVENLYGATERESULT}:btnConfirm`],
  [`${UIEnums.WEAPONSUMMON}:info/btnFive`, 14403, `${UIEnums.WEAPONSUMMONRESULT}:btnConfirm`],
  [`${UIEnums.GUBAOCALL}:an_soushen_scsh`, 12903, `${UIEnums.GUBAOCALLTIP}:blackBg`],
] as const

const lineCount = () => ChatMgr.chats[1]?.length ?? 0
/**
 * News can show as a running text or as a new chat line; either one counts as told.
 */
const isTold = (known: number) => client.sees('请来了') || lineCount() > known
const isThere = (path: string) => UIMgr.isShow(path.split(':')[0]!) && client.node(path).activeInTree

// The last test replaces sources.prefab, and that must not carry over to another test.
afterEach(useSources)

async function login(): Promise<void> {
  await game.login({ grown: true, items: { 5: 10, 223: 5, 222: 10, 237: 10, 4: 20_000 } }, { main: true })
  SceneModel.summonWishCallConfirmTip = SceneModel.isShowTipWish = false
  await game.pass(CHAT_OPENS)
}

test('what a player has drawn is told once he has seen it, though the news comes before the reply', async () => {
  await login()
  for (const [button, request, end] of draws) {
    const [screen] = button.split(':') as [typeof UIEnums.SUMMON]
    await game.open(screen)
    const known = lineCount()
    const arrive = game.server.hold(request)
    client.tap(button)
    // The news goes out while the draw's reply is still held, which is the order that could give
    // the result away.
    await game.edit(player => tellWorld(player, ChatNews.HEROES, { rIdList: [1001] }))
    await game.pass(1)
    expect([screen, isTold(known)]).toEqual([screen, false])
    arrive()
    // Waits at most 80 beats of half a second, 40 seconds in all, for the closing node. Popups on
    // the way are tapped away, and the news must stay untold at each beat.
    for (let beat = 0; beat < 80 && !isThere(end); beat++) {
      await game.pass(0.5)
      expect([screen, isTold(known)]).toEqual([screen, false])
      const popup = [NEWHEROTIP, GETGUBAOTIP, NEWWEAPONTIP].find(id => UIMgr.isShow(id))
      if (popup) await game.tap(`${popup}:${popup === GETGUBAOTIP ? 'dk_common_menhei80' : 'bg'}`)
    }
    await game.pass(2)
    expect([screen, isTold(known)]).toEqual([screen, false])
    await game.tap(end)
    await game.pass(0.5)
    expect([screen, client.sees('请来了'), lineCount() > known]).toEqual([screen, true, true])
    UIMgr.hide(screen)
    // Gives the running text time to leave; the next draw would otherwise find it and count as
    // told too early.
    await game.pass(20)
  }
})

test.each(draws)(
  'a draw by %s whose results fail to load is told all the same, and the next one can follow',
  async (...draw) => {
    const [button, , end] = draw
    await login()
    await game.open(button.split(':')[0] as typeof UIEnums.SUMMON)
    const lost = [end.split(':')[0], NEWHEROTIP, GETGUBAOTIP, NEWWEAPONTIP]
    // A prefab that is already loaded might not be fetched again, so it is released first and has
    // to come from the failing source.
    for (const held of lost.map(id => assets.get('prefab', id!))) if (held) assets.release(held)
    const { prefab } = sources
    sources.prefab = path => (lost.includes(path) ? Promise.reject(new Error('offline')) : prefab?.(path))
    const known = lineCount()
    client.tap(button)
    await game.edit(player => tellWorld(player, ChatNews.HEROES, { rIdList: [1001] }))
    await game.pass(30)
    expect(lineCount()).toBeGreaterThan(known)
    // Nothing of the failed result may be left lying over the button.
    expect(() => reachable(button)).not.toThrow()
    game.takeWarnings()
  },
)
