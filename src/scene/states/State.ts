import type { RoleBase } from '../RoleBase.ts'

/** A state as its fighter holds it, whatever it is entered with. */
export type AnyState = Pick<State, 'level' | 'exit' | 'update'>

/** One way for a fighter to behave. He has one of each kind for his whole life. */
export abstract class State<Args extends unknown[] = []> {
  /** A state of a lower level can't replace this one. */
  level = 0
  protected readonly _source: RoleBase

  constructor(source: RoleBase) {
    this._source = source
  }

  abstract enter(...values: Args): void

  /** Whether the state that it replaces is left in the usual way, with its `exit`. */
  endsPrevious(..._values: Args): boolean {
    return true
  }

  exit(): void {}

  /** One frame, in seconds of game time. */
  update(_dt: number): void {}
}
