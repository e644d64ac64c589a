export { duelTasks as rows } from './duel.ts'
