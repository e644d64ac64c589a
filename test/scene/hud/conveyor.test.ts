/*
 * Plays with the strip of cards in a running fight. The setup empties the conveyor and locks it,
 * so that no cards come but those a test asks for; they are put on by send or lay and leave by
 * taps or auto play. Clears are collected from SKILLCLEAR into clears, while strip spells out what
 * is left, and tests compare the two. Both cell and clears are replaced before each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { CardQuery } from '#common/conveyor/CardQuery.ts'
import { ClearType, type SkillClearInfo } from '#common/conveyor/cards.ts'
import { SkillCell } from '#common/SkillCell.ts'
import type { SkillIcon } from '#common/SkillIcon.ts'
import { Node, sendTouch } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { LessonCards } from '#managers/lesson/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { kunlun } from '#scene/modes/kunlun.ts'
import { stages } from '#src/dev/stages.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '../fight.ts'

// Strips are written from the right end, a letter for each hero.
const HEROES = { A: 1001, B: 1002, C: 1003 } as Record<string, number>
/**
 * Looks the letter up by hero id. An id outside HEROES gives undefined, which join in strip writes
 * as nothing.
 */
const letterOf = ({ roleid }: SkillIcon) => Object.keys(HEROES).find(letter => HEROES[letter] === roleid)

let cell: SkillCell
let clears: SkillClearInfo[]

const strip = () => cell._icons.map(letterOf).join('')
const hero = (letter: string) => fight.heroes.find(({ name }) => name === `player${HEROES[letter]}`)!
const tap = (index: number) => sendTouch(cell._icons[index]!.touchNode)
function send(cards: string): void {
  for (const letter of cards) cell.createIcon(HEROES[letter])
}
/**
 * The half second lets the cards come to rest and link. Tests that need cards still on the move
 * call send alone.
 */
async function lay(cards: string): Promise<void> {
  send(cards)
  await game.pass(0.5)
}

beforeEach(async () => {
  const heroes = Object.values(HEROES)
  await game.login({ heroes }, { main: true })
  await fight.start({ heroes, scene: { testModel: true } })
  await game.pass(2)
  cell = fight.game._skillcell
  // Removes what the fight has dealt in its first two seconds; the lock on the next line then
  // keeps new cards from being dealt.
  cell.clear()
  cell.locked = true
  clears = []
  MsgMgr.on('SKILLCLEAR', clear => void clears.push(clear))
})

afterEach(() => {
  // This flag is static and would carry a lesson over into the next test.
  FightGuideMgr.inFightGuidePoint = false
  vi.restoreAllMocks()
})

// Runs link in threes from the right end. In AAAA cards 0 to 2 form a run, so a tap on 2 clears
// three, while card 3 stands alone and goes by itself. In AAAAAB cards 3 and 4 are the pair behind
// the triple.
test.each([
  ['AAAA', 0, 3, 'A'],
  ['AAAA', 2, 3, 'A'],
  ['AAAA', 3, 1, 'AAA'],
  ['AAAAAB', 4, 2, 'AAAB'],
  ['ABBC', 2, 2, 'AC'],
])('on %s a tap on card %i clears a run of %i', async (cards, index, length, left) => {
  await lay(cards)
  client.tap(cell._icons[index]!.icon)
  const roleid = HEROES[cards[index]!]!
  // The length of the run picks the skill: two cards cast the entry at index 1.
  expect(clears).toMatchObject([
    { num: length, roleid, skillid: DBMgr.data.RoleDB[roleid]!.activeSkillLvGroupId[length - 1] },
  ])
  expect(strip()).toBe(left)
})

test('cards close up after a clear, and link anew in threes', async () => {
  await lay('AABAA')
  tap(2)
  await game.pass(0.5)
  // Slots lie 122 apart, from 488 at the right end. link marks a card joined to the one before it,
  // so the first of a run has none, and the fourth A starts a new run.
  expect(cell._icons.map(({ x, link }) => [x, link])).toEqual([
    [488, false],
    [366, true],
    [244, true],
    [122, false],
  ])
})

test('a run that is still filling, and a card behind a moving one, refuse the tap', async () => {
  await lay('BAA')
  send('A')
  // The third A is still sliding towards the pair, so the run cannot go yet.
  tap(1)
  expect(strip()).toBe('BAAA')
  tap(0)
  // No time passes after B is cleared, so this touch meets an A that has yet to close up, and the
  // count of clears stays at 1.
  tap(0)
  expect([strip(), clears.length]).toEqual(['AAA', 1])
})

test('the cards of a silenced hero go without a cast, and the next clear remembers the one before', async () => {
  await lay('CBAA')
  vi.spyOn(hero('B').vo, 'silent', 'get').mockReturnValue(true)
  // Announced once the getter is mocked, so that listeners read the new value.
  MsgMgr.emit('CANSKILLCHANGE', hero('B'))
  // From the highest slot down, since a clear shifts the cards behind it. B leaves no entry in
  // clears, and C still names the pair of A as the clear before it.
  for (const index of [2, 1, 0]) tap(index)
  expect(strip()).toBe('')
  expect(clears).toMatchObject([
    { roleid: HEROES.A, pid: 0, pnum: 0 },
    { roleid: HEROES.C, pid: HEROES.A, pnum: 2 },
  ])
})

test.each<[string, () => unknown]>([
  ['a stopped conveyor', () => Object.assign(cell, { stop: true })],
  ["a boss's entrance", () => Object.assign(cell, { canclear: false })],
  ['the prologue before its guide', () => Object.assign(SceneModel, { preface: stages.preface(), canclear: false })],
  ['a mode that plays itself', () => Object.assign(SceneModel.mode, { autoOnly: [2242, '昆仑登仙'] })],
])('%s takes no tap', async (_, forbid) => {
  await lay('A')
  // Comes after the card has been laid, so that just the tap is affected.
  forbid()
  tap(0)
  expect(strip()).toBe('A')
})

test('a lesson that was left in the middle of a step leaves later fights free', async () => {
  const step = { id: 1, checkpoint: 1, fun: 1, type: LessonCards.ORDERED, iconparams: [], number: [] }
  Object.assign(FightGuideMgr, { list: [step], guiding: true, inFightGuidePoint: true })
  SceneModel.enemycome = true
  await lay('A')
  tap(0)
  expect(strip()).toBe('A')
  // The one thing that changes between the two taps; the list and guiding keep their leftover
  // values.
  FightGuideMgr.inFightGuidePoint = false
  tap(0)
  expect(strip()).toBe('')
})

describe('dealing', () => {
  test('the captain comes at the latest with every fifth card, and the strip holds nine', () => {
    // A roll this high picks the last hero, C. The fifth card is A all the same, and of the twelve
    // requests the last three find the strip full.
    vi.spyOn(Math, 'random').mockReturnValue(0.99)
    cell.init()
    for (let k = 0; k < 12; k++) cell.createIcon()
    expect(strip()).toBe('CCCCACCCC')
  })

  test('five cards open the fight; a conveyor that is cleared meanwhile stays empty and stopped', async () => {
    cell.start()
    await game.pass(1.1)
    expect([cell._icons.length, cell.stop]).toEqual([5, false])
    // The first round shows that 1.1 seconds are enough for five cards. Here the clear comes right
    // after the start, and the cards still due must be dropped.
    cell.start()
    cell.clear()
    await game.pass(1.1)
    expect([cell._icons.length, cell.stop]).toEqual([0, true])
  })

  test('however fast an effect makes the cards, they come a tenth of a second apart', async () => {
    vi.spyOn(hero('C').vo, 'creattime', 'get').mockReturnValue(9_000_000)
    MsgMgr.emit('CHANGECREATTIME', hero('C'))
    cell.init()
    cell.locked = false
    // Eleven frames of 0.05 make 0.55 seconds: room for five cards and half a gap, so rounding
    // cannot tip the count.
    for (let frame = 0; frame < 11; frame++) cell.update(0.05)
    expect(cell._icons).toHaveLength(5)
  })

  test('talent cards come onto a full strip and never link', async () => {
    await lay('ABABABABA')
    hero('A').vo.talentskill = KunlunModel.skill1[0]
    // Two equal cards land side by side in slots 9 and 10. A tap on 9 takes one of the eleven and
    // leaves ten, which shows that they did not link.
    for (const _ of [1, 2]) MsgMgr.emit('CREATETALENTICON', hero('A'))
    await game.pass(0.5)
    tap(9)
    expect(clears).toMatchObject([{ num: 1, skillid: KunlunModel.skill1[0] }])
    expect(cell._icons).toHaveLength(10)
  })

  test("on the ascent of Kunlun a run of borrowed cards casts that skill in the lender's name", async () => {
    SceneModel.mode = kunlun({ ...stages.kunlun(), battleList: [HEROES.A, HEROES.B, HEROES.C].map(String) })
    cell.initPros()
    vi.spyOn(Math, 'random').mockReturnValue(0.99)
    await lay('AA')
    cell.iconHandler(cell._icons[0]!)
    // Two cards pick index 1 of skill2. roleid remains the owner of the cards, and tempId names
    // the lender, here C because of the high roll.
    expect(clears).toMatchObject([{ type: 9, skillid: KunlunModel.skill2[1], roleid: HEROES.A, tempId: `${HEROES.C}` }])
  })

  test('a conveyor that is dropped hears nothing more', () => {
    // Shares camp and heroes with the live conveyor, so it would answer the same message; after
    // its release the two cards of B appear on the live strip alone.
    const dropped = Object.assign(new SkillCell(new Node(), CampEnums.SELFCAMP), { battleList: cell.battleList })
    dropped.release()
    MsgMgr.emit('CREATESKILLICON', hero('B').vo, [2])
    expect([strip(), dropped._icons.length]).toEqual(['BB', 0])
  })
})

describe('auto play', () => {
  async function autoPlay(cards: string, clearType: number, distance = 0): Promise<void> {
    vi.spyOn(SkillModel, 'playerDis').mockReturnValue(distance)
    await lay(cards)
    // The clear type is kept for each hero, so it is sent to all three before auto is switched on.
    for (const id of Object.values(HEROES)) MsgMgr.emit('CHANGECLEARTYPE', CampEnums.SELFCAMP, id, clearType)
    cell.pauseauto = false
    cell.auto = true
    await game.pass(1)
  }

  // With TRIPLE a shorter run goes when that joins a triple: in AABA the B leaves first and AAA
  // follows, giving [1, 3]. In AABB no clear would make three, so nothing moves.
  test.each([
    ['AABA', ClearType.TRIPLE, [1, 3], ''],
    ['AABBA', ClearType.TRIPLE, [2, 3], ''],
    ['AABB', ClearType.TRIPLE, [], 'AABB'],
    ['AAB', ClearType.ANY, [2, 1], ''],
  ])('%s of clear type %i is played in runs of %j', async (cards, clearType, runs, left) => {
    await autoPlay(cards, clearType)
    expect([clears.map(({ num }) => num), strip()]).toEqual([runs, left])
  })

  test('it waits until the enemy is within reach', async () => {
    await autoPlay('AB', ClearType.ANY, 5000)
    expect(strip()).toBe('AB')
  })
})

test.each([
  [CardQuery.LONE, 'AABC', [2]],
  [CardQuery.PAIR, 'BCAA', [2, 3]],
  [CardQuery.TRIPLE, 'BBAAA', [2, 3, 4]],
  [CardQuery.SEPARATOR, 'AABA', [2]],
])('a guide that asks for kind %i waits until %s lies there, and gets the cards %j', async (kind, cards, slots) => {
  const answers: number[][] = []
  // Turns the cards in the answer back into slots, which is what the table lists.
  MsgMgr.on(
    'SKILLLINKED',
    (...found) => void answers.push(cell._icons.flatMap((card, slot) => (found.includes(card) ? slot : []))),
  )
  // Asked while the strip is empty, so the answer has to come later, once fitting cards lie there.
  MsgMgr.emit('GETSKILLICON', kind)
  send(cards)
  cell.update(1)
  await game.pass(0.5)
  // The outer list also proves that there was a single answer. In AABC both B and C stand alone,
  // and the first of them is given.
  expect(answers).toEqual([slots])
})
