export { newbieProducts as rows } from './newbieGifts.ts'
