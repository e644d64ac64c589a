import { guixuTexts } from './guixuTexts.ts'
import { kunlunTexts } from './kunlunTexts.ts'

export const rows = { ...guixuTexts, ...kunlunTexts }
