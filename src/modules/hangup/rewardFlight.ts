/*
 * Plays the flight of rewards the player already owns: swarms of icons for experience and coins, a
 * grid of item cells for the rest. One entry picks the flights by item id and gives them their
 * targets, which are measured in the coordinates of the strip's root, while the flying nodes hang
 * under `parent`. The two therefore have to share one coordinate space for the flights to land on
 * their targets. A flying node is destroyed at the end of its own tween, and its target answers
 * with a short pulse.
 */
import { ItemView } from '#common/ItemView.ts'
import { Node, type Point, Sprite, stopTweens, tween } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { HangUp } from '#src/HangUp.ts'

const ICONS = 30
/** Seconds between two icons, and between two cells. */
const ICON_GAP = 0.03
const CELL_SHOW_GAP = 0.01
/**
 * This wait comes on top of the one before showing, so the twelfth cell appears after 0.11 s,
 * leaves after 0.33 s and lands after 1.43 s.
 */
const CELL_START_GAP = 0.02
const CELL_SECONDS = 1.1
/** The bag begins to pulse as the first item comes near. */
const PULSE_DELAY_MS = 680
const PULSE_SCALE = 1.3
/**
 * Two rows of six: the columns run from x -257 to 248, the rows lie at y 50.5 and -50.5.
 */
const GRID = { columns: 6, cells: 12, left: -257, top: 50.5, step: 101 }

/** A random number within `reach` of 0, mostly near it. */
const scatter = (reach: number, wave = Math.sin) => reach * Math.random() * wave(reach * Math.random())
/**
 * Goes through world coordinates, so the two nodes may sit in different branches of the tree.
 */
const placeIn = (parent: Node, node: Node): Point => parent.toLocal(node.toWorld())

/** Experience flies to the portrait, coins to their counter, and all else into the bag. */
export function rewardEffect(strip: HangUp, items: ById<number>, _from: Node, parent = strip._node, bag?: Node): void {
  const root = strip._node
  try {
    // A missing amount and an amount of 0 both skip the flight.
    if (items[ItemEnums.EXP]) flyExperience(parent, root.need('topui/head/touXiang'), root)
    if (items[ItemEnums.COIN]) flyCoins(parent, root.need('topright/icon_tongbi'), root)
    flyItems(strip, itemsForBag(items), parent, bag)
  } catch (cause) {
    // The items are the player's already: a fault here must not stop the window that reports them.
    flog.log('reward flight', cause)
  }
}

function addIcon(parent: Node, name: string, scale: number, x: number, y: number): Node {
  const icon = parent.add(new Node(name))
  icon.use(Sprite, { src: `icon/${name}` })
  icon.scale = scale
  icon.place(x, y)
  return icon
}

/**
 * The bend of a flight: up to 500 to either side, but less than 1 in height, so that a swarm fans
 * out sideways.
 */
const swerve = (): Point => ({ x: scatter(500), y: scatter(1, Math.cos) })

/**
 * The two beats take 0.02 s together, less than the 0.03 s between two icons, so one pulse is over
 * before the next icon lands.
 */
function arrive(icon: Node, target: Node): void {
  icon.destroy()
  tween(target).to(0.01, { scale: PULSE_SCALE }).to(0.01, { scale: 1 }).start()
}

function flyExperience(parent: Node, portrait: Node, root: Node): void {
  for (let index = 0; index < ICONS; index++) {
    const icon = addIcon(parent, 'icon_wanjiajingyang_fei', 0.7, scatter(100), scatter(50, Math.cos))
    tween(icon)
      .delay(index * ICON_GAP)
      .curve(0.9, { x: icon.x, y: icon.y }, swerve(), placeIn(root, portrait))
      .call(() => arrive(icon, portrait))
      .start()
  }
}

function flyCoins(parent: Node, counter: Node, root: Node): void {
  for (let index = 0; index < ICONS; index++) {
    const icon = addIcon(parent, 'icon_tongbi_fei', 0.5, scatter(200), scatter(50))
    // Coins stay hidden until their own delay is over, while the experience icons are all in view
    // from the start.
    icon.opacity = 0
    tween(icon)
      .delay(index * ICON_GAP)
      .to(0, { opacity: 255 })
      .parallel(
        flight => flight.curve(0.8, { x: icon.x, y: icon.y }, swerve(), placeIn(root, counter)),
        spin => spin.to(0.5, { angle: Math.random() * 1080 }),
      )
      .call(() => arrive(icon, counter))
      .start()
  }
}

/**
 * The best quality comes first, and an id without a row counts as quality 0. What goes beyond the
 * twelve cells gets no flight at all.
 */
function itemsForBag(items: ById<number>): number[] {
  const quality = (id: number) => DBMgr.data.itemsDB[id]?.quality ?? 0
  return Object.keys(items)
    .map(Number)
    .filter(id => id !== ItemEnums.EXP && id !== ItemEnums.COIN)
    .sort((a, b) => quality(b) - quality(a))
    .slice(0, GRID.cells)
}

/** `standIn` takes the place of the bag button where a backdrop hides that. */
function flyItems(strip: HangUp, ids: readonly number[], parent: Node, standIn: Node | undefined): void {
  if (!ids.length) return
  const button = strip.bottom.need('left/btn2')
  const goal = placeIn(strip._node, button)
  const bag = standIn ?? button
  if (bag !== button) {
    bag.place(goal.x, goal.y)
    bag.active = true
  }
  const pulse = strip.timers.after(PULSE_DELAY_MS, () => {
    if (!bag.valid) return
    tween(bag)
      .repeat(beat => beat.to(0.05, { scale: PULSE_SCALE }).to(0.05, { scale: 1 }))
      .start()
  })
  const endPulse = () => {
    strip.timers.cancel(pulse)
    stopTweens(bag)
    bag.scale = 1
    if (bag !== button) bag.destroy()
  }
  const freeCells = Array.from({ length: GRID.cells }, (_, cell) => cell)
  for (const [index, id] of ids.entries()) {
    // Taking the drawn cell out of the list keeps two items from sharing a place. There are never
    // more ids than cells, so the list can't run empty.
    const [cell = 0] = freeCells.splice(Math.floor(Math.random() * freeCells.length), 1)
    const item = addCell(parent, id, cell)
    tween(item)
      .delay(index * CELL_SHOW_GAP)
      .to(0, { opacity: 255 })
      .delay(index * CELL_START_GAP)
      .to(CELL_SECONDS, { x: goal.x, y: goal.y, scale: 0.5 }, 'expoInOut')
      .call(() => {
        item.destroy()
        // The last index has the longest delays and thus lands last, when no other cell is still
        // on its way.
        if (index === ids.length - 1) endPulse()
      })
      .start()
  }
}

function addCell(parent: Node, id: number, cell: number): Node {
  const item = parent.add(ItemView.create())
  item.id = id
  item.showtip = false
  item.opacity = 0
  // Cell 7, for example, is column 1 of row 1, which gives x -156 and y -50.5.
  item.place(GRID.left + GRID.step * (cell % GRID.columns), GRID.top - GRID.step * Math.floor(cell / GRID.columns))
  return item
}
