/*
 * Swaps the guide table for a short forced tutorial made of each test's own steps, then lets
 * GuideMgr walk it on a logged-in main screen. A test starts with begin, raises triggers or plays
 * real windows and fights, and reads the progress from GuideMgr.guideid and the pointers from the
 * nodes drawn on the overlay. The table sits in DBMgr.data, which the tests share, so it is put
 * back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { act, after, forcedRows, type Step, tap, when } from '#assets/data/guides/script.ts'
import { CardQuery } from '#common/conveyor/CardQuery.ts'
import { isTalentCard } from '#common/conveyor/cards.ts'
import { UnforceGuide } from '#common/UnforceGuide.ts'
import { marks, Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideAction as Action, GuideTrigger as Trigger } from '#managers/guide/kinds.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { middle } from '#src/dev/nodes.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { followLead } from '#test/tutorial.ts'
import type { Num } from '#types'

// The kinds of triggers and actions that the game's own guides have no use for, on the real screens.

const { GuideDB } = DBMgr.data
const KUAFU = 1004
const HOUYI = 1001
const TALENT = 50111
const HERO_BUTTON = 'MainUI/bottom/left/btn5'
/** Keeps the chain from ending behind the steps under test. */
const LAST = when(Trigger.GUIXU_LOST, -1)(tap(HERO_BUTTON))

/** Logs in on the main screen with these steps as the forced tutorial. */
async function begin(steps: Step[], setup: PlayerSetup = {}): Promise<void> {
  // Logging in comes first, since the lines below overwrite the table and the progress of the
  // player who is then in place.
  await game.login(setup, { main: true })
  DBMgr.data.GuideDB = Object.fromEntries(forcedRows([{ name: '', steps: [...steps, LAST] }]).map(row => [row.id, row]))
  // With the progress at zero, init starts from the first of the given steps. It has to run after
  // both this and the swap of the table.
  UserModel.instance.info.baseInfo.guideNum = 0
  GuideMgr.init()
}

const overlay = () => client.node('Canvas/MainUI/guide')
/**
 * A pointer on the overlay carries its target in the mark "res". Children without that mark are
 * dropped, so the result lists targets in the order of the pointers.
 */
const pointedAt = () => overlay().children.flatMap(node => marks(node).res ?? [])
const rings = () => client.node('Canvas/MainUI').children.filter(node => node instanceof UnforceGuide)
/**
 * Row ids count from 1 and guideid is the step now waited for, so 0 means that nothing has passed
 * and 3 that the fourth step is next.
 */
const stepsPassed = () => GuideMgr.guideid - 1
const openRoster = () => game.open(UIEnums.HEROLIST, 'HEROLIST', 1).then(() => game.pass(1))
const inRoster = when(Trigger.WINDOW_READY, 'Herolist')

afterEach(() => {
  DBMgr.data.GuideDB = GuideDB
})

const CHECKPOINT = 105

// The params are what the step is written with, the value is what the game raises the trigger
// with. An undefined value means that the trigger brings nothing and any condition must be read
// from the game's state. Where wrongParams are given, they make a second step that the same value
// must not pass.
test.each<[string, kind: Trigger, params: Num[], value: Num | undefined, wrongParams?: Num[]]>([
  ['story group', Trigger.STORY_ENDED, [2], 2, [3]],
  ['first talent card', Trigger.FIRST_TALENT_CARD, [CHECKPOINT], undefined, [106]],
  ['won fight', Trigger.LEFT_WON_FIGHT, [CHECKPOINT], CHECKPOINT, [106]],
  ['summon result', Trigger.SUMMON_RESULT, [], undefined],
  ['summon count', Trigger.SUMMON_COUNT, [10], 10, [9]],
  ['lost fight', Trigger.FIGHT_LOST, [CHECKPOINT], undefined, [106]],
  ['opening of a fight', Trigger.FIGHT_OPENS, [CHECKPOINT], undefined, [106]],
  ['talent card', Trigger.TALENT_CARD, [CHECKPOINT], undefined, [106]],
  ['checkpoint', Trigger.AT_CHECKPOINT, [203], 203, [202]],
  [
    'window of an open feature',
    Trigger.FEATURE_WINDOW_READY,
    [Feature.HERO_SUMMON, 'Shop'],
    'Shop',
    [Feature.SOULS, 'Shop'],
  ],
  ['chapter', Trigger.CHAPTER_OPENED, [2], 2, [3]],
  ['tower', Trigger.GUIXU_OPENED, [5], 5, [4]],
  ['saved ascension team', Trigger.KUNLUN_TEAM_SAVED, [], undefined],
  ['ascension skill', Trigger.KUNLUN_CAST, [77], 77, [78]],
  ['world boss', Trigger.WORLD_BOSS_WITHOUT_TREASURE, [], undefined],
  ['level of the main heroes', Trigger.MAIN_HEROES_LEVEL, [10], 10, [999]],
  ['lost storey', Trigger.GUIXU_LOST, [7], 7, [8]],
  ['summon, from a checkpoint on', Trigger.SUMMON_OPENED, [103], CHECKPOINT, [106]],
])('a step waits for its %s', async (_, kind, params, value, wrongParams) => {
  const waiting = (wanted: Num[]) => when(kind, ...wanted)(act(Action.SHOW_STRIP))
  await begin([waiting(params), ...(wrongParams ? [waiting(wrongParams)] : [])], { checkpoint: 104 })
  // Rows that raise their trigger without a value but name a checkpoint are compared with this
  // one: 105 passes, 106 does not.
  SceneModel.checkpoint = CHECKPOINT
  // The array is filled from left to right. The first trigger passes step one; the second meets
  // either the step with the wrong params or LAST, so it returns false and the count stays at 1.
  expect([GuideMgr.trigger(kind, value), GuideMgr.trigger(kind, value), stepsPassed()]).toEqual([true, false, 1])
})

test('steps change a fight: health, cards, the conveyor and the treasure', async () => {
  // A player whose checkpoint is 105 fights 106 next, so that is the number the step has to wait
  // for.
  const opens = when(Trigger.FIGHT_OPENS, 106)
  await begin(
    [
      opens(act(Action.LOCK_CONVEYOR, [1])),
      act(Action.SET_REVIVAL, [2500]),
      after(100)(act(Action.DEAL_CARDS, [KUAFU, KUAFU])),
      act(Action.CHARGE_TREASURE, [30]),
    ],
    { checkpoint: 105, level: 10, heroLevel: 5 },
  )
  await fight.start()
  const charged = vi.fn()
  MsgMgr.on('ADDGUBAOENERGY', charged)
  const cards = () => fight.game._skillcell._icons.length
  // The third step waits 100 ms, which leaves a moment to count the cards after the conveyor is
  // locked and before the two are dealt.
  await fight.until(() => stepsPassed() === 2)
  const before = cards()
  await fight.until(() => stepsPassed() === 4)
  // The 2500 of the second step shows as a quarter of the full health missing: each of the three
  // heroes is left with 75 %.
  expect(fight.heroes.map(({ vo }) => Math.round((100 * vo.curHp) / vo.hp))).toEqual([75, 75, 75])
  expect([cards() - before, fight.game._skillcell.locked, charged.mock.calls]).toEqual([2, true, [[30]]])
})

test("a step deals the captain's talent card, the next holds the fight for it, and the third shows the skill off", async () => {
  await begin(
    [
      when(Trigger.SIDES_MEET, 106, 1)(act(Action.DEAL_TALENT_CARD)),
      when(Trigger.FIRST_TALENT_CARD, 106)(act(Action.POINT_AT_CARDS, [1, CardQuery.TALENT, 0])),
      when(Trigger.INSTANT_SKILL)(act(Action.SHOW_SKILL, [2000, 1000], '看')),
    ],
    { checkpoint: 105, level: 20, heroLevel: 20 },
  )
  await fight.start()
  // The heroes get a talent skill right after the start, because the first step needs one to deal
  // a card from once the sides meet.
  for (const { vo } of fight.heroes) vo.talentskill = TALENT
  // The pause comes from the second step, which stops the fight until the card it points at is
  // used. Following the lead does that, so afterwards the fight runs and no talent card is left.
  await fight.until(() => GuideMgr.pause, 20)
  await followLead()
  expect([GuideMgr.pause, fight.game._skillcell._icons.some(({ type }) => isTalentCard(type))]).toEqual([false, false])
  // The trigger is raised by hand, with a node of the fight that carries a skillId standing in for
  // the skill in play.
  GuideMgr.trigger(Trigger.INSTANT_SKILL, Object.assign(fight.game.node.add(new Node()), { skillId: 7 }))
  expect([Global.rate, client.sees('看'), stepsPassed()]).toEqual([0.2, true, 3])
  // Long enough for the slow motion to run out: the rate goes back from 0.2 to 1 and guideskill to
  // 0.
  await game.pass(1.1)
  expect([Global.rate, GuideMgr.guideskill]).toEqual([1, 0])
})

// Without a setup the hero to level up sits in the first slot of the team. In the star case Houyi
// is the one hero given, with plenty of his fragments, and is expected as the first card of the
// list below.
test.each([
  ['level', Action.HERO_TO_LEVEL_UP, {}, 'hero1'],
  [
    'star',
    Action.HERO_TO_STAR_UP,
    { heroes: [HOUYI], items: { [DBMgr.data.RoleDB[HOUYI]!.debrisItemsID]: 999, 3: 9e6 } },
    undefined,
  ],
])('a step points at the first hero who can gain a %s', async (_, action, setup, slot) => {
  await begin([inRoster(act(action))], setup)
  await openRoster()
  const expected = slot ? `herolist/${slot}` : 'herolist/list/view/content'
  const node = client.window(UIEnums.HEROLIST).need(expected)
  expect(pointedAt()).toEqual([slot ? node : node.children[0]])
})

test.each([
  [1, 'btnup'],
  [10, 'btntp'],
])('a hero of level %i opens, and the step points at %s', async (heroLevel, button) => {
  // Both buttons are handed over as alternatives, and the hero's level decides: btnup at level 1,
  // btntp at level 10.
  const paths = ['btnup', 'btntp'].map(name => `Hero/rightpanel/infos/${name}`)
  await begin([when(Trigger.HERO_OPENED)(tap(paths))], { heroLevel, items: { 20500: 999 } })
  await openRoster()
  await game.tap(`${UIEnums.HEROLIST}:herolist/hero1`)
  expect(pointedAt()).toEqual([client.node(`${UIEnums.HERO}:rightpanel/infos/${button}`)])
})

test('a drag seats a hero among the main heroes', async () => {
  // The first half of the params, rounded up, is the path to drag from and the rest the path to
  // drag to. Of these three, the list and its child 0 make the start, hero2 the end.
  await begin([inRoster(act(Action.DRAG, ['HeroList/herolist/list/view/content', 0, 'HeroList/herolist/hero2']))], {
    heroes: [HOUYI],
  })
  await openRoster()
  const [card, slot] = overlay().children.filter(node => marks(node).res)
  // A drag takes a distance, not a target, so it is the difference between the two centres.
  client.drag(card!, middle(slot!).x - middle(card!).x, middle(slot!).y - middle(card!).y)
  await game.pass(1)
  expect([game.player.info.mainHeroList?.[1], stepsPassed()]).toEqual([HOUYI, 1])
})

test('a step that lasts until a window is ready is passed by that window', async () => {
  await begin([act(Action.FORCE_UNTIL_WINDOW, [HERO_BUTTON, 'Herolist'])])
  await followLead()
  // Tapping the button that is pointed at does not pass this step. The overlay stays until the
  // window itself reports that it is ready.
  expect([overlay().active, stepsPassed()]).toEqual([true, 0])
  await openRoster()
  expect([overlay().active, stepsPassed()]).toEqual([false, 1])
})

test('hints: any tap, a ring without words, one that passes by itself, and a hero who is shown', async () => {
  await begin([
    act(Action.FORCE_ANY_TAP, ['MainUI/bottom/shade']),
    act(Action.HINT, ['MainUI/bottom/right/change']),
    act(Action.PASSING_HINT, [HERO_BUTTON]),
    after(1000)(act(Action.SHOW_NEW_HERO, [HOUYI])),
  ])
  // The tap lands on the dark background, not on the node that the step names, and still passes
  // it. The ring of the next hint then appears.
  await game.tap(overlay().need('blackBg'))
  expect([stepsPassed(), rings().length]).toEqual([1, 1])
  await game.tap('Canvas/MainUI/bottom/right/change')
  // One tap moves the count by two: it passes the hint, and the passing hint behind it goes by
  // without a tap, though its ring stays.
  expect([stepsPassed(), rings().length]).toEqual([3, 1])
  await game.pass(1.5)
  expect([stepsPassed(), UIMgr.isShow(UIEnums.NEWHEROTIP)]).toEqual([4, true])
})
