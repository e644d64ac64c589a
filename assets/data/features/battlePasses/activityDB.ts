export { passActivities as rows } from './templatePasses.ts'
