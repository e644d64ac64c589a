import type { GuideRow } from '#db/GuideDB.ts'
import { forcedRows } from './script.ts'
import { sideGuideRows } from './sideGuides.ts'

const tutorialRows = forcedRows([])

export const guideRows: readonly GuideRow[] = [...tutorialRows, ...sideGuideRows]
