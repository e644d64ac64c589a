/*
 * Offers the passive skills of the new-hero trial as the events' skill list.
 */
import { trialSkills } from './trial.ts'

export const skills = [...trialSkills]
