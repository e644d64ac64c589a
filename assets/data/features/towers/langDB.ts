import { guixuTexts } from './guixuTexts.ts'
import { kunlunTexts } from './kunlunTexts.ts'
import { penglaiTexts } from './penglaiTexts.ts'

export const rows = { ...guixuTexts, ...kunlunTexts, ...penglaiTexts }
