/** Whether less than a span of milliseconds has passed. A clock that was set back does not block anybody. */
export function isRecent(time: number, span: number): boolean {
  const passed = Date.now() - time
  return passed >= 0 && passed < span
}
