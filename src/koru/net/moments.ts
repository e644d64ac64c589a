let last = 0
let firstOfTurn: number | undefined

/** Numbers what happens, so that any two things can be told apart by which came first, even within a millisecond. */
export function nextMoment(): number {
  last++
  if (firstOfTurn === undefined) {
    firstOfTurn = last
    queueMicrotask(() => {
      firstOfTurn = undefined
    })
  }
  return last
}

/** When the running turn of the event loop began: what is asked in one turn is asked at the same time. */
export const turnBegan = (): number => firstOfTurn ?? nextMoment()
