export { giftRecharges as rows } from './gifts.ts'
