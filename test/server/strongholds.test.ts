/*
 * Plays strongholds through numbered requests and checks the replies, the player's state and the
 * refusals. 13501 reads the current state, and a fight is a pair: 13502 begins it, 13503 brings
 * its damage. Lost health is shared by the players of a server, while each player has his own
 * attacks left and tired heroes. The helpers wear levels down or take them all, so that a test can
 * go on to what a victory unlocks.
 */
import { describe, expect, test } from 'vitest'
import { Ret } from '#koru/net/Ret.ts'
import { HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { levelsOf } from '#modules/WorldMap/rules.ts'
import { useTables } from '#test/tables.ts'
import { BareServer, newRole, type Role } from './play.ts'

useTables()

const EXPLORER = { checkpoint: 208, level: 16, heroLevel: 16 }
const [OUTPOST, OTHER_OUTPOST, GATE, LORD] = [101, 102, 103, 104]
const GOLD = 4

const bloodOf = (level: number) => DBMgr.data.strongholdLevelDB[level]!.blood

/**
 * Sends both halves of a fight, since a result without an open fight is refused. The default
 * damage is the level's full blood, which fells it whatever is left.
 */
function attack(role: Role, level: number, damage = bloodOf(level)): void {
  role.ask(13502, { id: level })
  role.ask(13503, { damage })
}

/** Gives the day's attacks back, and rests the heroes. */
const rest = (role: Role) =>
  role.change(({ replies }) => Object.assign(replies[13501], { residueNum: 6, heroChallengeMap: {} }))

/**
 * Rests before each attack, or the heroes would be spent after three. A fallen level has no entry
 * in `idToHpMap` and is skipped, so a stronghold that is partly taken will do as well.
 */
function takeFirst(role: Role): void {
  for (const { id } of levelsOf(1)) {
    if (!role.ask(13501).idToHpMap[id]) continue
    rest(role)
    attack(role, id)
  }
}

describe('a stronghold', () => {
  test('falls tier by tier, and each attack takes one of the day and tires its three heroes', () => {
    const role = newRole(EXPLORER)
    expect(() => role.ask(13502, { id: GATE })).toThrow(expect.objectContaining({ ret: Ret.STRONGHOLD_CHANGED }))
    attack(role, OUTPOST, 100)
    expect(role.ask(13501)).toMatchObject({ residueNum: 5, holdtotalNum: 1, maxShId: 1 })
    expect(role.ask(13501).idToHpMap[OUTPOST]).toBe(bloodOf(OUTPOST) - 100)
    attack(role, OUTPOST)
    expect(role.ask(13501).idToHpMap[OUTPOST]).toBeUndefined()
    // Only 1 damage, so the outpost still stands. This third attack leaves 6 - 3 = 3 for the day,
    // so the refusal below comes from the tired heroes.
    attack(role, OTHER_OUTPOST, 1)
    // their three fights of the day are behind them
    expect(() => role.ask(13502, { id: OTHER_OUTPOST })).toThrow('今日已无法出战')
    takeFirst(role)
    expect(role.ask(13501)).toMatchObject({ maxShId: 2 })
    expect(role.info.maxShId).toBe(2)
  })

  test('a fight that is broken off costs nothing, and a result counts once', () => {
    const role = newRole(EXPLORER)
    role.ask(13502, { id: OUTPOST })
    expect(role.ask(13501)).toMatchObject({ residueNum: 6, heroChallengeMap: {} })
    // The fight begun above is still open, so this result needs no new 13502. It closes the fight,
    // and the 50 is subtracted once.
    role.ask(13503, { damage: 50 })
    expect(() => role.ask(13503, { damage: 50 })).toThrow('战斗已结束')
    expect(role.ask(13501).idToHpMap[OUTPOST]).toBe(bloodOf(OUTPOST) - 50)
  })

  test('its boxes and the course pay once, and only for what is taken; the rank comes by mail', () => {
    const role = newRole(EXPLORER)
    expect(() => role.ask(13506, { cpId: LORD })).toThrow('尚未攻破')
    expect(() => role.ask(13508, { holdId: 1 })).toThrow('尚未攻下')
    takeFirst(role)
    expect(role.ask(13506, { cpId: LORD }).awardMap).toMatchObject({ [GOLD]: 120 })
    expect(role.ask(13508, { holdId: 1 }).awardMap).toMatchObject({ [GOLD]: 200 })
    expect(() => role.ask(13506, { cpId: LORD })).toThrow('已领取')
    expect(() => role.ask(13508, { holdId: 1 })).toThrow('已领取')
    expect(Object.values(role.record.notes.mails).map(mail => mail.mailTitle)).toContain('据点汤谷奖励')
    expect(role.ask(13504, { shId: 1, start: 0, end: 29 })).toMatchObject({ userRank: 1 })
  })

  test('is worn down by all players of a server, and never taken by the made-up ones', () => {
    const server = new BareServer()
    const [one, other] = [server.enter(EXPLORER), server.enter(EXPLORER)]
    attack(one, OUTPOST)
    expect(other.ask(13501).idToHpMap[OUTPOST]).toBeUndefined()
    // Each visit gives the next 13501 another 400 hours of raids to catch up on. After 2000 hours,
    // 40% of the blood must still be there.
    for (let visit = 0; visit < 5; visit++) {
      other.change(player => {
        player.editWorld('strongholds').raidedUntil = player.now - 400 * HOUR_MS
      })
      other.ask(13501)
    }
    const left = other.ask(13501).idToHpMap[OTHER_OUTPOST] ?? 0
    expect(left / bloodOf(OTHER_OUTPOST)).toBeCloseTo(0.4)
    expect(other.ask(13505, { shId: 1 }).shLogInfoList?.length).toBeGreaterThan(3)
  })

  test('further attacks cost jade, up to the limit of the day', () => {
    const role = newRole({ ...EXPLORER, items: { [GOLD]: 1000 } })
    // Makes 6 + 2 = 8 attacks for 1000 - 900 = 100 jade. Three purchases remain, so 4 more are too
    // many.
    role.ask(13507, { num: 2 })
    expect(role.ask(13501)).toMatchObject({ residueNum: 8, residueBuyNum: 3 })
    expect(role.info.itemNumMap[GOLD]).toBe(900)
    expect(() => role.ask(13507, { num: 4 })).toThrow('超过')
  })
})

test('a world function opens its feature by a victory, once its stronghold is taken', () => {
  const role = newRole(EXPLORER)
  expect(() => role.ask(13509, { functionId: 1 })).toThrow('汤谷')
  takeFirst(role)
  role.ask(13509, { functionId: 1 })
  expect(role.ask(13510, { functionId: 1, isWin: 0 })).toMatchObject({ win: false })
  // The lost result has ended the first try, so the victory needs a beginning of its own.
  role.ask(13509, { functionId: 1 })
  expect(role.ask(13510, { functionId: 1, isWin: 1 })).toMatchObject({ win: true })
  expect(role.info.unLockFunctionList).toEqual([1])
  expect(() => role.ask(13509, { functionId: 1 })).toThrow('已开启')
})
