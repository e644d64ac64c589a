/*
 * Shows the line-up in three slots and handles taps, long presses and drags on them. The screen's
 * _battlist holds the order, and updateBattleRole writes it into the slots, whose node names then
 * carry the hero ids that the touch handlers read back. During a run a drag swaps two heroes,
 * redraws without syncing and saves the team; between runs a tap opens the hero list or takes a
 * hero out. While _isClick is off, as during the walk, touches change nothing in the line-up.
 */
import { Label, type Node, Sprite, type TouchInfo } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { raceBadgeOf } from '#modules/hero/heroLooks.ts'
import { showImage } from '#utils/showImage.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { isAllDown, showHeroFigure } from './figures.ts'
import { chosenHeroes } from './heroList.ts'

// The three heroes in the order in which they fight. During a run only that can be changed, by dragging.

const EMPTY = 'head'
const HEALTH_WIDTH = 170
const LONG_PRESS_MS = 500
/**
 * Also the sign of a real drag: resting slots have their index as z, so a release swaps only if a
 * move has set this value.
 */
const IN_HAND = 10
const SLOT_COUNT = 3

/**
 * A hero without an entry in the map counts as standing, since undefined is not 0.
 */
const isDown = (hero: string) => KunlunModel.kunLunHeroMap?.[hero]?.extraHp === 0

export function bind(screen: KunlunAsImmortal): void {
  for (const slot of screen.slots) {
    slot.on('touchstart', () => screen.touchStart(slot))
    slot.on('touchmove', touch => screen.touchMove(slot, touch))
    slot.on('touchend', () => screen.touchEnd(slot))
    // A cancelled touch goes straight to the release, so it never counts as a tap that opens the
    // list or removes a hero.
    slot.on('touchcancel', () => screen.handleReleaseLogic(slot))
  }
}

/** The fallen come last, and all others keep their order. */
export function sortBattlist(screen: KunlunAsImmortal): void {
  // The sort is stable and works in place: with A fallen, A, B, C becomes B, C, A.
  screen._battlist.sort((one, other) => Number(isDown(one)) - Number(isDown(other)))
}

/** Heroes keep their slots: who is new takes the first free one. */
export function setBattleList(screen: KunlunAsImmortal): void {
  const chosen = chosenHeroes(screen)
  if (screen._battlist.length < SLOT_COUNT) {
    screen._battlist = [...chosen]
    return
  }
  // Whoever is no longer chosen leaves a gap in place. From a, b, c with a, c, d chosen come a,
  // gap, c and then a, d, c. There must not be more chosen heroes than slots, or no gap is left to
  // fill.
  const kept = screen._battlist.map(hero => (chosen.includes(hero) ? hero : ''))
  for (const hero of chosen) if (!kept.includes(hero)) kept[kept.indexOf('')] = hero
  screen._battlist = kept
}

/**
 * Without sync the order in _battlist is taken as the caller left it, which a swap relies on.
 */
export function updateBattleRole(screen: KunlunAsImmortal, sync = true): void {
  if (sync) screen.setBattleList()
  // Gaps are left out, because startGame compares the length with the number of heroes to tell
  // that the run is over.
  screen._dieList = screen._battlist.filter(hero => hero && isDown(hero))
  for (const [index, slot] of screen.slots.entries()) {
    slot.y = screen.posArr[index] ?? 0
    showSlot(slot, screen._battlist[index] ?? '')
  }
  const isLost = isAllDown(screen)
  // With everyone down the last of the line-up is shown as the fallen figure, otherwise the one
  // who fights first.
  showHeroFigure(screen, isLost ? screen._battlist.at(-1) : screen._battlist[0], isLost)
}

function showSlot(slot: Node, hero: string): void {
  const role = DBMgr.data.RoleDB[hero]
  const view = slot.need('view')
  slot.name = role ? hero : EMPTY
  view.active = role !== undefined
  slot.need('empty').active = !role
  if (!role) return
  const state = KunlunModel.kunLunHeroMap?.[hero]
  // Without a state the hero is at full health. 300 of 400 gives 0.75 and a bar of 127.5; more
  // than the total still fills it just once.
  const share = state ? Math.min(1, state.extraHp / state.totalHp) : 1
  showImage(view.need('icon', Sprite), `icon/${role.icon}`)
  view.need('race', Sprite).src = raceBadgeOf(role)
  view.need('name', Label).text = role.alias
  view.need('tag', Label).text = role.heroSymbol[1] ?? ''
  view.need('hp/bar').width = HEALTH_WIDTH * share
  view.need('die').active = share <= 0
  for (const picture of ['icon', 'race', 'ground']) view.need(picture, Sprite).grey = share <= 0
}

const heroOf = (slot: Node): string => (slot.name === EMPTY ? '' : slot.name)

export function touchStart(screen: KunlunAsImmortal, slot: Node): void {
  if (!screen._isClick) return
  if (screen._guideHand) screen._guideHand.active = false
  // Between runs no timer is set, so a long hold ends as a plain tap.
  if (!KunlunModel.fightState) return
  screen._heroTimeOut = setTimeout(() => {
    if (!screen.valid) return
    const hero = UserModel.instance.heroMap[heroOf(slot)]
    if (hero) TipMgr.listedHeroInfoTip(hero)
    // Puts the slot back and forgets the touch position.
    screen.handleReleaseLogic(slot)
  }, LONG_PRESS_MS)
}

export function touchMove(screen: KunlunAsImmortal, slot: Node, { x, y }: TouchInfo): void {
  const hero = heroOf(slot)
  if (!screen._isClick) return
  // The first move only notes where the finger is; later ones shift the slot by the difference, so
  // from 400 to 388 it moves by -12. The fallen can't be dragged, and their long press stays
  // armed.
  if (screen.startPos && hero && KunlunModel.fightState && !isDown(hero)) {
    slot.y += y - screen.startPos.y
    slot.z = IN_HAND
    clearTimeout(screen._heroTimeOut)
  }
  screen.startPos = { x, y }
}

/** Between two runs a tap opens the list, and then takes the hero out. */
export function touchEnd(screen: KunlunAsImmortal, slot: Node): void {
  if (!screen._isClick) return
  if (KunlunModel.fightState) {
    screen.handleReleaseLogic(slot)
    return
  }
  if (!screen.showsHeroList) {
    screen.moveNode(false)
    return
  }
  const { battleList } = UserModel.instance
  const index = battleList.indexOf(heroOf(slot))
  if (index < 0) return
  battleList.splice(index, 1)
  screen.selectHeroHandler()
}

/** Dropped on another hero who stands, he changes places with him. */
export function handleReleaseLogic(screen: KunlunAsImmortal, slot: Node): void {
  // Otherwise the next drag would jump by the distance between the two touches.
  screen.startPos = undefined
  clearTimeout(screen._heroTimeOut)
  if (!screen._isClick || !KunlunModel.fightState) return
  const hero = heroOf(slot)
  // Takes the first match in slot order. Empty slots and the fallen are no targets, so the fallen
  // keep their places.
  const other = screen.slots.find(
    one => one !== slot && heroOf(one) && !isDown(heroOf(one)) && overlaps(one, slot) && slot.z === IN_HAND,
  )
  if (hero && other) {
    const partner = heroOf(other)
    screen._battlist = screen._battlist.map(id => (id === hero ? partner : id === partner ? hero : id))
    screen.updateBattleRole(false)
    screen.saveTeam()
  }
  // Runs with or without a swap: slots snap back to their fixed places, and z drops below the drag
  // mark.
  for (const [index, one] of screen.slots.entries()) {
    one.z = index
    one.y = screen.posArr[index] ?? 0
  }
}

/**
 * Two slots of height 100 overlap at a distance of 99, but not at 100.
 */
const overlaps = (one: Node, other: Node): boolean => Math.abs(one.y - other.y) < (one.height + other.height) / 2
