/*
 * Passes on the challenge's way as the only row.
 */
import { challengeWay } from './challenge.ts'

export const rows = [challengeWay]
