import type { Sample } from '#src/dev/sample.ts'

const table = { isJion: false, isToastmaster: false, isFull: false, dish: 2, banquetId: 1 }

export default [
  {
    name: 'free seat',
    event: 'GUILDBANQUETTABLETIP',
    payload: table,
    reads: {
      'dish/shouyi3_value': '+5',
      'can/item2/item': '40',
      'dish/shouyi1_value': '+40',
      'dish/shouyi2_value': '+1000',
      'can/item1/btn/cost/num': '10000',
      'can/item2/btn/cost/num': '40',
    },
  },
  { name: 'full', event: 'GUILDBANQUETTABLETIP', payload: { ...table, isFull: true }, reads: { can: '' } },
] satisfies Sample[]
