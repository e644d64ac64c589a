import { kunlunTexts } from './kunlunTexts.ts'

export const rows = { ...kunlunTexts }
