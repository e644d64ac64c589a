export { passItems as rows } from './warOrder.ts'
