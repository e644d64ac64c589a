/*
 * Opens the supreme treasure window once per tag: 0 for the plain preview, 1 for infusion and 2
 * for refining.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Infusion is read under lvContent and refining under upStar, while the attribute rises stay under
 * attContent for every tag read here.
 */
export default [
  {
    name: 'preview',
    event: 'ZHIBAOCULTIVATE',
    payload: { id: 202, tag: 0 },
    reads: { 'attContent/att1/now': '104', 'attContent/att2/now': '57', 'TypeInfo/lab_score': '2872' },
  },
  {
    name: 'infusion',
    player: { grown: true },
    event: 'ZHIBAOCULTIVATE',
    payload: { id: 201, tag: 1 },
    reads: { 'lvContent/price/item1/pro': '4', 'lvContent/price/item2/pro': '1000' },
  },
  {
    name: 'refining',
    player: { grown: true },
    event: 'ZHIBAOCULTIVATE',
    payload: { id: 201, tag: 2 },
    reads: {
      'attContent/att2/now': '230',
      'attContent/att2/next': '272',
      'upStar/price/item1/pro': '160',
      'upStar/price/item2/pro': '25',
      'upStar/price/item3/pro': '5',
    },
  },
] satisfies Sample[]
