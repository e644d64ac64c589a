export { sourceWays as rows } from './sources.ts'
