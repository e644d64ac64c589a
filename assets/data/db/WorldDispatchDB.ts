import type { Links } from '#model/db.ts'
import type { Num } from '#types'
import { byId } from '../byId.ts'
import { dispatchRows } from '../features/worldMap/missions.ts'

/** A line of the dialogue around a mission. */
export interface WorldDispatchRow {
  id: number
  /** The mission, a row of `WorldOverallEventsDB`, and the scene: 1 before it, 2 after it. */
  group: number
  time: number
  Name: string
  /** The first is said. */
  Content: string[]
  /** 1: the mission's text names the speaker; 2: both figures are dimmed. */
  way: number
  /** Figures under "roleBig/", each with its place, its scale in ten-thousandths and whether it is dimmed or mirrored. */
  verticalDrawing1: string
  verticalDrawing2: string
  Position1: Num[]
  Position2: Num[]
  zoomIn1: number
  zoomIn2: number
  dustLaying1: number
  dustLaying2: number
  /** 1: as it is drawn; 0: mirrored. */
  Towards1: number
  Towards2: number
  /** 1 on a scene's last line. */
  end: number
  nextID: number[]
}

export const links: Links<WorldDispatchRow> = { group: 'WorldOverallEventsDB', nextID: 'WorldDispatchDB' }

export const rows = byId<WorldDispatchRow>(dispatchRows)
