import { Label, type Node } from '#engine'

interface PassLevelProgress {
  lv: number
  /** Experience inside the level, and what the level takes. */
  exp: number
  need: number
  isMax: boolean
}

/** The share of a level that is done; 0 where it needs nothing. */
export const levelShare = (exp: number, need: number): number => (need > 0 ? Math.min(1, exp / need) : 0)

/** Fills a `<PassProgress>`, whose full bar is so long. */
export function showPassProgress(progress: Node, { lv, exp, need, isMax }: PassLevelProgress, length: number): void {
  progress.need('lvLbl', Label).text = lv
  progress.need('progressBar/progressLbl', Label).text = isMax ? '' : `${exp}/${need}`
  progress.need('progressBar/maxLbl').active = isMax
  progress.need('progressBar/node/bar').width = isMax ? 0 : levelShare(exp, need) * length
}
