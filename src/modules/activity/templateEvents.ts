/*
 * Adds an event carrying an activity's id to the shared `Events`.
 */
import type {} from '#types'

declare module '#types' {
  interface Events {
    ACTIVITYTEMPLATE: [activityId: number]
  }
}
