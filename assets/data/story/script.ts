import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { PlotTrigger, PlotType } from '#managers/plot/kinds.ts'
import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

// A story is written as scenes of steps; `storyRows` gives them their ids, groups, successors and portraits.

type Side = 1 | 2

interface Speaker {
  side: Side
  /** "Hero_<key>" is a hero's portrait, any other name a figure of the battlefield; empty for a voice. */
  figure: string
  /** Size of the figure; 1 is as it is drawn. */
  zoom: number
}

export interface Step extends Partial<DramaplotRow> {
  Types: number
  speaker?: Speaker
  /** Of a choice: what follows each answer, before the scene goes on. */
  branches?: Step[][]
}

/** One group of the story, which is saved when it has been played. */
export interface Scene {
  /** The id of its first step; without one it follows the scene before it. */
  id?: number
  name: string
  /** The moment that it waits for, and what has to come with it. */
  when: readonly [trigger: PlotTrigger, ...parameters: Num[]]
  /** A ground of "prefab/bgs/"; without one the game shows behind the speakers. */
  ground?: string
  steps: Step[]
}

const PORTRAIT = { x: 360, y: 60, zoom: 1 }
const FIGURE = { x: 360, y: -110, zoom: 2 }
const ZOOM_UNIT = 10_000
/** How long a line stays when the story goes on by itself; it is typed at 100 ms a letter. */
const readingTime = (words: string) => 1200 + 130 * words.length

const lookOf = (figure: string) => (figure.startsWith('Hero_') ? PORTRAIT : FIGURE)

const speaker =
  (side: Side) =>
  (Name: string, figure = '', zoom = lookOf(figure).zoom) =>
  (words: string, more?: Partial<DramaplotRow>): Step => ({
    Types: PlotType.DIALOGUE,
    Name,
    Content: [words],
    playTime: readingTime(words),
    speaker: { side, figure, zoom },
    ...more,
  })

/** Somebody who speaks from that side, and stays there dimmed until another takes his place: `left('精卫', 'Hero_jingwei')('…')`. */
export const left = speaker(1)
export const right = speaker(2)
/** The player, who is never seen. */
export const player = left('{name}')

/** A picture of "others/" with words below it. */
export const narrate = (picture: string, words: string): Step => ({
  Types: PlotType.NARRATOR,
  Background: picture,
  Content: [words],
  playTime: 1500 + readingTime(words),
})

/** Words on a black screen. */
export const card = (words: string): Step => ({
  Types: PlotType.BLACK_CARD_WITH_WORDS,
  Content: [words],
  playTime: 1200 + 80 * words.length,
})

/** The player chooses an answer; each has its own steps, after which the scene goes on. */
export const choose = (...answers: (readonly [words: string, ...Step[]])[]): Step => ({
  Types: PlotType.CHOICE,
  Content: answers.map(([words]) => words),
  branches: answers.map(([, ...steps]) => steps),
})

/** Skipping stops at these, since the game or the player has something to do there. */
const NEVER_SKIPPED: readonly number[] = [
  PlotType.RENAME,
  PlotType.SCROLL_CITY,
  PlotType.OPEN_WINDOW,
  PlotType.OPENING_BATTLE,
  PlotType.MAIN_LINE_FIGHT,
]

const countRows = (steps: readonly Step[]): number =>
  steps.reduce((sum, { branches = [] }) => sum + 1 + countRows(branches.flat()), 0)

type Cast = Partial<Record<Side, Speaker>>

function portraits(cast: Cast, speaking: Side | undefined): Partial<DramaplotRow> {
  const [first, second] = ([1, 2] as const).map(side => {
    const { figure = '', zoom = 1 } = cast[side] ?? {}
    const { x, y } = lookOf(figure)
    return { figure, position: [side === 1 ? -x : x, y], zoom: zoom * ZOOM_UNIT, dimming: side === speaking ? 0 : 1 }
  })
  return {
    verticalDrawing1: first?.figure,
    Position1: first?.position,
    zoomIn1: first?.zoom,
    dustLaying1: first?.dimming,
    verticalDrawing2: second?.figure,
    Position2: second?.position,
    zoomIn2: second?.zoom,
    dustLaying2: second?.dimming,
  }
}

/** Rows for steps that follow each other from `firstId` on; the last one leads to `exitId`. */
export function chain(firstId: number, steps: readonly Step[], exitId: number, before: Cast = {}): DramaplotRow[] {
  const rows: DramaplotRow[] = []
  let cast = before
  for (const [index, { speaker, branches = [], ...columns }] of steps.entries()) {
    const ID = firstId + rows.length
    const next = index === steps.length - 1 ? exitId : ID + 1 + countRows(branches.flat())
    if (speaker) cast = { ...cast, [speaker.side]: speaker }
    else if (columns.Types !== PlotType.CHOICE) cast = {}
    const branchRows: DramaplotRow[] = []
    const answers = branches.map(branch => {
      const id = ID + 1 + branchRows.length
      branchRows.push(...chain(id, branch, next, cast))
      return branch.length ? id : next
    })
    const plain = { Plot: 0, time: PlotTrigger.AT_ONCE, parameters: [], Name: '', Name2: '', Content: [], End: 0 }
    const nextID = answers.length ? answers : [next]
    rows.push({ ID, ...plain, skipOverID: 0, nextID, ...portraits(cast, speaker?.side), ...columns }, ...branchRows)
  }
  return rows
}

/** The rows of a whole line of the story. Its scenes play in this order, each when its moment comes. */
export function storyRows(scenes: readonly Scene[]): Rows<DramaplotRow> {
  const table: Rows<DramaplotRow> = {}
  let firstId = scenes[0]?.id ?? 1
  for (const [index, { name, when, ground, steps }] of scenes.entries()) {
    const following = scenes[index + 1]
    const exitId = following?.id ?? firstId + countRows(steps)
    const rows = chain(firstId, steps, exitId)
    const [time, ...parameters] = when
    for (const row of rows) {
      const stop = rows.find(({ ID, Types }) => ID > row.ID && NEVER_SKIPPED.includes(Types))
      const skipOverID = (stop?.ID ?? exitId) - 1
      // A scene is saved when the next one is reached. The last one has none, and may be skipped from any step.
      const End = following ? row.End : 1
      const waiting = row.ID === firstId ? { time, parameters } : {}
      table[row.ID] = { Background: ground, ...row, Plot: index + 1, Name2: name, skipOverID, End, ...waiting }
    }
    firstId = exitId
  }
  return table
}
