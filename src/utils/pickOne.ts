/** One entry of the list, each with the same chance. */
export function pickOne<T>(list: readonly T[]): T | undefined {
  return list[Math.floor(Math.random() * list.length)]
}
