import type { Sample } from '#src/dev/sample.ts'

const table = { isJion: false, isToastmaster: false, isFull: false, dish: 2, banquetId: 1 }

export default [
  { name: 'free seat', event: 'GUILDBANQUETTABLETIP', payload: table },
  { name: 'full', event: 'GUILDBANQUETTABLETIP', payload: { ...table, isFull: true } },
] satisfies Sample[]
