/*
 * Checks which result of a fight the server still takes after time has passed or the player has
 * moved to another guild. A table maps a mode to a function that prepares and starts its fight and
 * hands back a closure, which sends the result later. Between the two calls a test moves the faked
 * clock or the guild, then looks for either `ret: 0` or a refusal. The start has to come first,
 * because the closures reuse what it looked up, such as the node.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { DAY_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { EventKind } from '#modules/penglai/EventKind.ts'
import { eventOf, isAdjacent, nodeOf } from '#modules/penglai/rules.ts'
import type { ChallengeEndInfo } from '#scene/modes/summary.ts'
import { duelDay } from '#server/guilds/duelDay.ts'
import { guildOf } from '#server/guilds/guilds.ts'
import { join, removeMember } from '#server/guilds/membership.ts'
import { BareServer, newRole, type Role } from './play.ts'

/**
 * January 10, 2027, at 19:00 local time. One DAY_MS later it is Monday, so a single step leaves
 * both the day and the week behind.
 */
const SUNDAY_EVENING = new Date(2027, 0, 10, 19).getTime()
const [OWN_GUILD, OTHER_GUILD] = [1, 3]

beforeEach(() => {
  // Only Date is faked; real timers and promises go on working.
  vi.useFakeTimers({ toFake: ['Date'] })
  vi.setSystemTime(SUNDAY_EVENING)
})
afterEach(() => vi.useRealTimers())

/**
 * Leaves the present guild before joining the next, within one change. A player without a guild
 * simply joins.
 */
function moveTo(role: Role, gId: number): void {
  role.change(player => {
    const guild = guildOf(player, player.uId)
    if (guild) removeMember(player, guild, player.uId)
    join(player, { id: gId }, player.uId)
  })
}

/** The node of a guard, next to the piece. */
function guardAhead(role: Role): number {
  role.ask(12001)
  return role.change(({ notes: { penglai } }) => {
    // Takes the first fight node with a positive id that begins with the digits of the present
    // map. The expedition is then set directly on a neighbour, so no walking is needed.
    const guard = Object.values(penglai.nodes).find(
      entry =>
        entry.id > 0 &&
        eventOf(entry)?.type === EventKind.FIGHT &&
        String(entry.id).startsWith(`${penglai.expedition.mapId}`),
    )!
    const before = Object.values(penglai.nodes).find(({ id }) => isAdjacent(id, guard.id))
    penglai.expedition.nodeId = before?.id ?? nodeOf(penglai.expedition)
    return guard.id
  })
}

const VICTORY = { isWin: true, challengeEndInfo: {} as ChallengeEndInfo }

/** Begins a fight, and answers how to end it with a victory. */
const fights: Record<string, (role: Role) => () => object> = {
  mainLine(role) {
    role.ask(10102)
    return () => role.ask(10103, VICTORY)
  },
  guixu(role) {
    role.ask(10702)
    return () => role.ask(10703, VICTORY)
  },
  dailyDungeon(role) {
    role.ask(10115, { copyId: 1 })
    return () => role.ask(10116, VICTORY)
  },
  sage(role) {
    // The fight is for the stage after the one reported: without a stageId, 0 becomes 1.
    const { stageId = 0 } = role.ask(14524, { point: 6 })
    role.ask(14521, { point: 6, upgradeNum: 1, stageId: stageId + 1 })
    return () => role.ask(14522, { isWin: true, point: 6 })
  },
  competition(role) {
    role.ask(13670)
    role.ask(13674, { location: 1 })
    return () => role.ask(13675, { isWin: true, scoreMap: { 5: 1, 6: 1 } })
  },
  penglai(role) {
    const nodeId = guardAhead(role)
    role.ask(12009, { nodeId })
    return () => role.ask(12006, { nodeId, fightRes: true, mIdToHpMap: {}, heroIdToHpMap: {}, monsterIdToHpMap: {} })
  },
  stronghold(role) {
    const current = role.ask(13501).maxShId
    // The id is built from the answer: a maxShId of 3 gives 301.
    role.ask(13502, { id: 100 * current + 1 })
    return () => role.ask(13503, { damage: 10 })
  },
  guildBoss(role) {
    moveTo(role, OWN_GUILD)
    role.ask(12525, { copyId: 55301 })
    return () => role.ask(12526, { copyEndInfo: { copyId: 55301, damage: 1000 } })
  },
  guildDuel(role) {
    moveTo(role, OWN_GUILD)
    const { rivalSHList } = role.ask(14701)
    role.ask(14703, { rivalId: rivalSHList!.at(-1)!.uId, starNum: 1, extort: false })
    return () => role.ask(14704, { isWin: true, fightData: {} })
  },
}

const begin = (role: Role, mode: string) => fights[mode]!(role)
const grown = () => newRole({ grown: true })
const ENDED = '已经结束'

describe('a fight belongs to the run, week or day in which it began', () => {
  test.each(['mainLine', 'guixu', 'dailyDungeon'])('%s goes on over the day', mode => {
    const end = begin(grown(), mode)
    vi.advanceTimersByTime(DAY_MS)
    expect(end()).toMatchObject({ ret: 0 })
  })

  test.each(['sage', 'competition', 'penglai', 'stronghold', 'guildBoss', 'guildDuel'])(
    '%s is refused in words after it, and changes nothing',
    mode => {
      const role = grown()
      const end = begin(role, mode)
      vi.advanceTimersByTime(DAY_MS)
      // A request on the new day comes before the snapshot, so that whatever it changes is not
      // blamed on the refused result.
      role.ask(13712)
      const before = role.record
      expect(end).toThrow(ENDED)
      // Compares identity, not content: a refusal must leave the very same record in place.
      expect(role.record).toBe(before)
      // The stale fight must not block the mode: a new one begins and ends on the same day.
      expect(begin(role, mode)()).toMatchObject({ ret: 0 })
    },
  )

  test.each(['guildBoss', 'guildDuel'])('%s counts for no other guild', mode => {
    const role = grown()
    const end = begin(role, mode)
    moveTo(role, OTHER_GUILD)
    expect(end).toThrow(ENDED)
  })
})

test('the letters of a guild duel wait for late results', () => {
  const role = grown()
  const end = begin(role, 'guildDuel')
  const letters = () =>
    Object.values(role.record.notes.mails).filter(({ mailTitle }) => mailTitle === '仙盟对决奖励').length
  // Four minutes after the end there is no letter yet and the result still counts; at six minutes
  // exactly one letter has come.
  vi.setSystemTime(duelDay(Date.now()).endTime + 4 * MINUTE_MS)
  role.ask(14710)
  expect(letters()).toBe(0)
  end()
  vi.advanceTimersByTime(2 * MINUTE_MS)
  role.ask(14710)
  expect(letters()).toBe(1)
})

test('a plundered stronghold leaves the duel on Kunlun alone', () => {
  const role = new BareServer().enter({ grown: true })
  const endDuel = begin(role, 'guildDuel')
  const { kunlunInfo } = role.ask(14105)
  const tollgateId = kunlunInfo.tollgateId + 1
  const heroId = role.info.mainHeroList![0]!
  role.ask(14106, { tollgateId, heroId })
  // The duel ends between the start and the result of the Kunlun fight, which must survive it.
  endDuel()
  expect(role.ask(14107, { tollgateId, isWin: true, heroHpMap: {}, duration: 10 })).toMatchObject({ ret: 0 })
})
