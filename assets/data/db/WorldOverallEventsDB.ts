import { byId } from '../byId.ts'
import { encounterRows } from '../features/worldMap/encounters.ts'
import { missionRows } from '../features/worldMap/missions.ts'

/** An event of the world map. Its story is in the tables of its type, under the same id. */
export interface WorldOverallEventsRow {
  id: number
  name: string
  /** 1 and 4 a choice, 2 a mission, 3 the link game. */
  type: number
  /** What is sent on a mission: 1, 4 and 5 a hero, 2 a creature, 3 a treasure; 0 for other events. */
  dispatch: number
  /** Seconds that a mission takes. */
  countdown: number
  /** Who may be sent: a kind of condition, or the creature's group, and what it wants. */
  conditions: number[]
  parameter: number[]
  /** Its icon in the list, a frame of "ui/WorldExplore", and the animation of its marker. */
  staticIcon: string
  dynamicIcon: string
}

export const rows = byId<WorldOverallEventsRow>([...missionRows, ...encounterRows])
