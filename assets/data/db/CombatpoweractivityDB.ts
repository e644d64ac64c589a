/*
 * Keys the event's targets by id, in the row type that `ActivityGuixuLevelDB` declares, so both
 * tables share one shape.
 */
import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { powerTargets } from '../features/hallPages/targets.ts'
import type { ActivityTargetRow } from './ActivityGuixuLevelDB.ts'

export const links: Links<ActivityTargetRow> = { reward: 'pairs', getWayID: 'ItemsGetWayDB' }

/** The targets of the combat power's event. */
export const rows = byId(powerTargets)
