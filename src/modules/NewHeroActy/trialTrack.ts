// The track of the trial's damage rewards: where its cells stand, and how far its bar is.

/** The middle of a cell on a track: the first and the last cell touch its ends, and the gaps are equal. */
export function cellX(index: number, count: number, trackWidth: number, cellWidth: number): number {
  if (count === 1) return trackWidth - cellWidth / 2
  return index * (cellWidth + (trackWidth - count * cellWidth) / (count - 1)) + cellWidth / 2
}

/** The bar's length: between two targets it grows evenly from the middle of one cell to that of the next. */
export function trackLength(harm: number, targets: readonly number[], cells: readonly number[]): number {
  const last = cells.at(-1) ?? 0
  const next = targets.findIndex(target => target >= harm)
  if (next < 0 || harm >= (targets.at(-1) ?? 0)) return last
  const [low, start] = [targets[next - 1] ?? 0, cells[next - 1] ?? 0]
  const [high, end] = [targets[next] ?? 0, cells[next] ?? last]
  return Math.min(last, start + ((end - start) * (harm - low)) / (high - low))
}
