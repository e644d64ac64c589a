/*
 * Tests the guild's boss from both sides: a member who fights it for chests, and an officer who
 * opens another one with the guild's activity. Every fighting test begins with enter, which puts
 * the player into an existing guild before the screen is shown. What is seen during the fight is
 * compared with the report sent at its end and with the chests received.
 */
import { expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { damageProgress } from '#modules/guild/guildBoss/rules.ts'
import { Office } from '#modules/guild/rules.ts'
import { join } from '#server/guilds/membership.ts'
import type { Player } from '#server/Player.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { closePopup, confirmLineUp, hurtBoss, leaveResult, quitFight } from '../bosses/fights.ts'

const { GUILDBOSS: SCREEN, GUILDBOSSBAR: BAR, GUILDBOSSRANK: RANK, COMCONFIRMTIP: PRICE } = UIEnums
const PLAYER = { checkpoint: 410, level: 30, heroLevel: 30 }
const OPEN_GUILD = { id: 1 }
const [FIRST_BOSS, LAST_BOSS] = [55301, 55304]
const CHEST = 55301
const at = (path: string) => `${SCREEN}:${path}`

/** The player in the first made-up guild, with an office if one is given. */
async function enter(office: number = Office.MEMBER): Promise<void> {
  // The order matters: the entry in members exists only once the player has joined, and only then
  // can it take an office. The guild gets 1000 activity, so that the price of a boss can be read
  // from the rest.
  const edit = (player: Player) => {
    join(player, OPEN_GUILD, player.uId)
    const guild = player.editWorld('guilds').all[OPEN_GUILD.id]!
    guild.members[player.uId]!.position = office
    guild.contribute = 1000
  }
  await game.login(PLAYER, { main: true, edit })
  await game.ask(12501, {})
  UIMgr.show(SCREEN)
  await game.pass(1)
}

// A tier is passed when the damage exceeds it, so exactly 100 passes none but fills the bar. The
// share runs between two tiers: 101 is 1 of the 200 from 100 to 300, hence 0.005. Beyond the last
// tier the goal stays at 500 and the share at 1.
test.each([
  { damage: 100, passed: 0, goal: 100, share: 1 },
  { damage: 101, passed: 1, goal: 300, share: 0.005 },
  { damage: 900, passed: 3, goal: 500, share: 1 },
])('$damage damage passes $passed tiers', ({ damage, ...expected }) => {
  const tiers = [100, 300, 500].map((condition, id) => ({ id, copyId: 1, condition, reward: [], icon: 1 }))
  expect(damageProgress(tiers, damage)).toEqual(expected)
})

test('a fight drops what its damage passes, counts for player and guild, and can be repeated', async () => {
  await enter()
  const report = vi.spyOn(Global.platform!, 'event')
  await game.tap(at('btns/btnChallenge'))
  await confirmLineUp()
  expect([game.server.asked(12525), SceneModel.enterName]).toEqual([[{ copyId: FIRST_BOSS }], '仙盟首领'])
  await hurtBoss(8001)
  await game.pass(0.2)
  // Read from the bar while the fight still runs, to be held against the chests that arrive after
  // it.
  const drops = Number(client.read(`${BAR}:drops`))
  await fight.decide('timeUp')
  await leaveResult()
  const [{ copyEndInfo }] = game.server.asked(12526) as [{ copyEndInfo: { damage: number } }]
  // Damage just over 8000 drops two chests, and the bar, the report and the player's items agree
  // on it.
  expect([copyEndInfo.damage > 8000, drops, game.player.info.itemNumMap[CHEST]]).toEqual([true, 2, 2])
  expect(client.read(at('btns/times'))).toBe('剩余次数:  1')
  expect(report).toHaveBeenCalledWith('dungeon_completed', expect.objectContaining({ dungeon_type: 7 }))

  await game.tap(at('btns/btnFast'))
  await game.pass(0.5)
  await game.tap(`${UIEnums.GUILDBOSSFASTTIP}:pulic_btn_yellow`)
  await closePopup(UIEnums.EASYCRUSHING)
  // The repetition brings the same two chests without a fight, 2 + 2 = 4, and uses up the second
  // and last attempt of the day.
  expect([game.player.info.itemNumMap[CHEST], client.read(at('btns/times'))]).toEqual([4, '剩余次数:  0'])

  await game.skipTo(game.now + DAY_MS)
  await game.tap(at('guildRank'))
  await closePopup()
  expect([UIMgr.isShow(RANK), game.server.asked(12528)]).toEqual([true, [{ istoday: 1 }]])
  game.expectInSync()
})

test('only an officer opens a boss, for the activity of the guild; leaving the fight costs nothing', async () => {
  await enter()
  const openLast = async () => {
    await game.tap(client.cells(at('tabs/scrollView')).at(-1)!)
    await game.tap(at('btns/btnOpen'))
  }
  await openLast()
  expect([client.sees('只有盟主和副盟主可以开启'), UIMgr.isShow(PRICE)]).toEqual([true, false])
  // The window turns a plain member away before it names a price; the server has to refuse him too
  // when it is asked directly.
  await expect(game.ask(12523, { copyId: LAST_BOSS })).rejects.toThrow()

  // Logs in anew, which puts the activity back to 1000 and makes the player a vice leader.
  await enter(Office.VICE_LEADER)
  await openLast()
  await game.tap(`${PRICE}:pulic_btn_yellow`)
  await game.pass(1)
  // Opening the last boss took 600 of the 1000.
  expect([UIMgr.isShow(PRICE), game.player.world.guilds.all[1]?.contribute]).toEqual([false, 400])
  await game.tap(at('btns/btnChallenge'))
  await confirmLineUp()
  await quitFight()
  // Quitting returns to the screen with the fight's state cleared, and both attempts remain.
  expect([UIMgr.isShow(SCREEN), SceneModel.guildBoss, client.read(at('name/lb'))]).toEqual([true, undefined, '犼'])
  expect(client.read(at('btns/times'))).toBe('剩余次数:  2')
})
