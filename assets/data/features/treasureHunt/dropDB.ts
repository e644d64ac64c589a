export { huntDrops as rows } from './board.ts'
