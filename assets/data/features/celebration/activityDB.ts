/*
 * Lists the growth activity and the challenge activity together.
 */
import { challengeActivity } from './challenge.ts'
import { growthActivity } from './growth.ts'

export const rows = [growthActivity, challengeActivity]
