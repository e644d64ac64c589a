import { form, type Layer, shadow, shine } from '../pen.ts'
import { pelt } from './pelts.ts'

// Trunks of the doll "beast".

const trunks = {
  cat: 'M58 116C54 92 70 79 96 80C120 82 146 72 172 80C190 87 197 110 187 132C178 147 160 151 146 145C128 137 110 134 98 141C78 149 62 138 58 116Z',
  /** With a hump over the shoulders and a deep chest. */
  bull: 'M57 116C53 92 68 80 92 82C112 84 122 70 146 64C172 60 194 78 194 108C195 136 180 152 158 152C134 152 116 142 98 143C76 146 61 136 57 116Z',
  boar: 'M56 118C52 92 70 78 96 74C124 68 152 64 176 76C194 88 198 114 188 136C176 152 150 154 124 151C90 152 62 146 56 118Z',
  deer: 'M60 114C57 94 72 82 96 83C120 84 144 78 170 78C188 84 194 106 186 128C176 143 160 146 144 139C126 132 112 132 100 138C80 145 64 134 60 114Z',
} as const

/** A trunk with a lighter belly and soft light along its back; patterns lie between coat and shade. */
export const trunkOf = (
  shape: keyof typeof trunks,
  patterns: readonly Layer[] = [],
  belly = 'lit',
): readonly Layer[] => [
  form(
    'robe',
    trunks[shape],
    [
      shine('lit', 112, 82, 44, 0.75),
      shine(belly, 88, 146, 26, 0.7),
      shine(belly, 122, 144, 34, 0.85),
      ...pelt([52, 74, 146, 66]),
      ...patterns,
      shadow(182, 118, 44, 0.4),
      shadow(120, 160, 46, 0.34),
    ],
    { depth: 5 },
  ),
]
