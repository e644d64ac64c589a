/*
 * Supplies the contest for the sages' seats as an activity.
 */
import { sageContest } from './sage.ts'

export const rows = [sageContest]
