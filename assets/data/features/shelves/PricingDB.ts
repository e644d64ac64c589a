export { fundPricings as rows } from './funds.ts'
