/** What a window is meant to keep though it would open otherwise. */
const wishes: { id: string; event?: string; place?: RegExp; reason: string }[] = []

export function isWanted(id: string, event: string, difference: string): boolean {
  return wishes.some(
    wish => wish.id === id && (wish.event ?? event) === event && (wish.place?.test(difference) ?? true),
  )
}
