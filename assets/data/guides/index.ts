import type { GuideRow } from '#db/GuideDB.ts'
import { forcedRows } from './script.ts'

const tutorialRows = forcedRows([])

export const guideRows: readonly GuideRow[] = [...tutorialRows]
