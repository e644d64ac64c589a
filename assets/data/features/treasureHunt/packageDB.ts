export { huntPacks as rows } from './offers.ts'
