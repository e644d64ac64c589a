export { mustBuyPacks as rows } from './mustBuy.ts'
