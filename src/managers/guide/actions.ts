/*
 * Carries out tutorial steps: `actions` maps the `fun` of a row to the function that performs it.
 * Steps that point at something look up their node by path and send it out with the row in an
 * event; if the node can't be found, the step is dropped through `GuideMgr.drop`. Steps that ask
 * nothing of the player do their work and report themselves passed at once. What they share is
 * `GuideMgr`, which also holds the skill view that the slow-motion step uses and clears.
 */
import type { GuideRow } from '#db/GuideDB.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fightersIn, layerOf } from '#scene/fighter/sides.ts'
import { int, sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { GuideMgr } from '../GuideMgr.ts'
import { RedDotKeys } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { TipMgr } from '../TipMgr.ts'
import { getNode } from './getNode.ts'
import { GuideAction as Action, GuideTrigger } from './kinds.ts'
import type { GuideStep } from './steps.ts'

declare module '#types' {
  interface Events {
    /** The main screen shows the city (true) or the idle strip. */
    GOMAINWAY: [city: boolean]
    ADDGUBAOENERGY: [amount: number]
  }
}

/** `index` chooses among the paths of a step that has several. */
type Perform = (row: GuideRow, index: number) => void

/**
 * Rates in the table count ten-thousandths, so 5000 becomes 0.5.
 */
const RATE_UNIT = 0.0001

/** A step whose node isn't there waits for its trigger again. */
function show(
  event: 'FORCE_GUIDE' | 'UNFORCE_GUIDE' | 'RECTGUIDE',
  data: GuideRow,
  path: string[],
  more?: Partial<GuideStep>,
): boolean {
  const node = getNode(path)
  if (node) MsgMgr.emit(event, { data, node, ...more })
  else GuideMgr.drop()
  return node !== undefined
}

/**
 * A fight also stands still for any step triggered by the two sides meeting, whatever its own
 * action says.
 */
function pointWith(event: 'FORCE_GUIDE' | 'UNFORCE_GUIDE'): Perform {
  return (row, index) => {
    const pause = row.fun === Action.FORCE_PAUSED || row.time === GuideTrigger.SIDES_MEET
    show(event, row, targetPath(row, index), { pause })
  }
}

/**
 * After `HERO_OPENED` each parameter is a whole path of its own, and `index` picks one; beyond the
 * end the slice is empty, finds no node and the step is dropped. `FORCE_UNTIL_WINDOW` ends with a
 * window name, which must not be searched for as a node.
 */
function targetPath({ time, fun, funparams }: GuideRow, index: number): string[] {
  if (time === GuideTrigger.HERO_OPENED) return funparams.slice(index, index + 1)
  return fun === Action.FORCE_UNTIL_WINDOW ? funparams.slice(0, -1) : funparams
}

/**
 * The first half of the parameters leads to what is dragged, the rest to its destination; of five,
 * three belong to the first. The destination is looked up first, so nothing is shown unless both
 * ends exist.
 */
function drag(row: GuideRow): void {
  const half = Math.ceil(row.funparams.length / 2)
  const node2 = getNode(row.funparams.slice(half))
  if (node2) show('FORCE_GUIDE', row, row.funparams.slice(0, half), { node2 })
  else GuideMgr.drop()
}

/** For steps that ask nothing of the player. */
function thenPass(perform: (row: GuideRow) => void): Perform {
  return row => {
    perform(row)
    GuideMgr.pass({ data: row })
  }
}

/**
 * The whole row goes along, since several actions share this event and `fun` tells them apart.
 */
const changeFight = thenPass(row => MsgMgr.emit('GUIDESCENE', row))

/** The conveyor answers with "SKILLLINKED" or "SPSKILLLINK" once it has such cards. */
function pointAtCards(row: GuideRow): void {
  const [waitsForTap, shape, hero] = row.funparams
  MsgMgr.emit('GETSKILLICON', int(shape), int(hero), row)
  // With 0 as first parameter the step passes right away; otherwise it stays open here.
  if (!int(waitsForTap)) GuideMgr.pass({ data: row })
}

/** The fight slows down, and the camera follows the skill that was just cast. */
function showSkill(row: GuideRow): void {
  const [rate, duration] = row.funparams
  const { skillview } = GuideMgr
  MsgMgr.emit('CHANGERATE', int(rate) * RATE_UNIT)
  // The step itself passes at once, while the slow rate and `guideskill` last until the timer
  // below resets them.
  GuideMgr.guideskill = skillview?.skillId ?? 0
  if (skillview) MsgMgr.emit('SPSKILLGUIDE', { data: row, node: skillview, spguide: true })
  TimeMgr.setTimeout(() => {
    MsgMgr.emit('CHANGERATE', 1)
    MsgMgr.emit('LOCKLOOKAT')
    GuideMgr.guideskill = 0
    GuideMgr.skillview = undefined
  }, int(duration))
}

export const canAnyHeroLevelUp = () => Object.keys(UserModel.instance.heroMap).some(hero => RedMgr.heroUpbtn(hero))

/** Points at the first hero of the roster who can grow. */
function pointAtHero(canGrow: (hero: number) => boolean): Perform {
  return row => {
    const { info, mainHeroList } = UserModel.instance
    const roles = Object.keys(info.heroMap).flatMap(id => DBMgr.data.RoleDB[id] ?? [])
    const position = roles.sort(SceneModel.heroSort).findIndex(({ id }) => canGrow(id))
    if (position < 0) return GuideMgr.drop()
    const slot = mainHeroList.findIndex(id => sameId(id, roles[position]?.id))
    // The list leaves out the heroes in main slots, so the filled slots are subtracted: position 7
    // with three of them is child 4. This relies on the sort putting those heroes first.
    const listIndex = position - mainHeroList.filter(Boolean).length
    const path =
      slot < 0 ? ['HeroList/herolist/list/view/content', `${listIndex}`] : [`HeroList/herolist/hero${slot + 1}`]
    show('FORCE_GUIDE', row, path)
  }
}

function dealTalentCard(): void {
  const own = fightersIn(layerOf(CampEnums.SELFCAMP))
  // Without a living captain no card is dealt, yet the step still passes.
  const captain = own.find(({ vo }) => !vo.isDie && sameId(vo.roleId, SceneModel.captainid))
  if (captain) MsgMgr.emit('CREATETALENTICON', captain)
}

function passingHint(row: GuideRow): void {
  // When the node is missing, `show` has already dropped the step, so it must not be passed too.
  if (show('UNFORCE_GUIDE', row, row.funparams)) GuideMgr.pass({ data: row })
}

export const actions: Record<Action, Perform> = {
  [Action.FORCE_PAUSED]: pointWith('FORCE_GUIDE'),
  [Action.FORCE]: pointWith('FORCE_GUIDE'),
  [Action.HINT]: pointWith('UNFORCE_GUIDE'),
  [Action.FORCE_ANY_TAP]: pointWith('FORCE_GUIDE'),
  [Action.HINT_WITH_WORDS]: pointWith('UNFORCE_GUIDE'),
  [Action.DRAG]: drag,
  [Action.FORCE_UNTIL_WINDOW]: pointWith('FORCE_GUIDE'),
  [Action.SET_REVIVAL]: changeFight,
  [Action.DEAL_CARDS]: changeFight,
  [Action.LOCK_CONVEYOR]: changeFight,
  [Action.POINT_AT_CARDS]: pointAtCards,
  [Action.FORBID_CLEARS]: changeFight,
  [Action.SHOW_SKILL]: thenPass(showSkill),
  // Only the fifth parameter is a path here.
  [Action.FRAME]: row => show('RECTGUIDE', row, row.funparams.slice(4, 5)),
  [Action.HERO_TO_STAR_UP]: pointAtHero(hero => RedMgr.heroStarUp(RedDotKeys.HERO, hero)),
  [Action.DEAL_TALENT_CARD]: thenPass(dealTalentCard),
  [Action.SHOW_NEW_HERO]: thenPass(({ funparams: [hero] }) => TipMgr.newheroTip(int(hero))),
  [Action.CHARGE_TREASURE]: thenPass(({ funparams: [amount] }) => MsgMgr.emit('ADDGUBAOENERGY', int(amount))),
  [Action.SHOW_STRIP]: thenPass(() => MsgMgr.emit('GOMAINWAY', false)),
  [Action.HERO_TO_LEVEL_UP]: pointAtHero(hero => RedMgr.heroUpbtn(hero)),
  [Action.PASSING_HINT]: passingHint,
}
