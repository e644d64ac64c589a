export { huntGoods as rows } from './offers.ts'
