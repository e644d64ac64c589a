/** Where the bar of the reward track begins, and where it reaches each box. */
export const BREAKPOINTS = [0, 228, 451, 674, 897, 1119, 1342] as const
export const TRACK_LENGTH = BREAKPOINTS[6]

/** The boxes are evenly spaced whatever they take, so the bar grows at its own pace between each two. */
export function barWidth(targets: readonly number[], progress: number): number {
  if (progress <= 0) return 0
  const next = targets.findIndex(target => target >= progress)
  const [from, to, target] = [BREAKPOINTS[next], BREAKPOINTS[next + 1], targets[next]]
  if (from === undefined || to === undefined || target === undefined) return TRACK_LENGTH
  const passed = targets[next - 1] ?? 0
  return from + ((to - from) * (progress - passed)) / (target - passed)
}
