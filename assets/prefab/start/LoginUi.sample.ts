import type { Sample } from '#src/dev/sample.ts'

/** Everything that can show at once. */
const samples: readonly Sample[] = [
  {
    name: 'all',
    after(root) {
      for (const path of ['server', 'xieyi']) root.need(path).active = true
    },
  },
]

export default samples
