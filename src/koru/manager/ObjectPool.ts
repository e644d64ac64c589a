/** Objects that wait for their next use, by the name of their kind. */
export class ObjectPool {
  private static _list: Record<string, object[] | undefined> = {}

  /** For those who walk or end whole kinds. */
  static get list(): Record<string, object[] | undefined> {
    return ObjectPool._list
  }

  static push(object: object, key: string): void {
    const waiting = ObjectPool._list[key] ?? []
    ObjectPool._list[key] = waiting
    if (!waiting.includes(object)) waiting.push(object)
  }

  /** The one that has waited longest. The caller names the type that it files under this key. */
  static shift<T extends object>(key: string): T | undefined {
    return ObjectPool._list[key]?.shift() as T | undefined
  }
}
