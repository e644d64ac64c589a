import { form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'
import { hanging, shaft, tassel, wraps } from './shafts.ts'

// Staffs, rods and a lamp, lying across the fist of spirits, shamans and giants.

export const staffs = {
  /** A root, as it came out of the ground. */
  gnarledStaff: [
    form(
      '#9a7448>#6a4a2c',
      'M24 172C50 169 70 174 96 172C124 170 150 175 176 170C190 160 204 158 214 164C222 172 214 184 204 180C200 178 202 172 207 173C200 168 192 172 186 180C170 186 140 180 112 181C80 183 50 178 24 180Z',
      [
        stroke(
          '#2a1810',
          'M30 176Q60 173 90 177Q130 174 176 176Q190 166 206 164M120 173a4 2.6 0 1 0 8 0a4 2.6 0 1 0 -8 0',
          0.9,
          'both',
          0.7,
        ),
        stroke('#e0bc88', 'M30 173.6Q70 172 100 173.6Q140 172 176 172.6', 1, 'both', 0.6),
      ],
      { line: 0.9, depth: 2 },
    ),
    ...wraps('#7a3a2a', 56, 64, 106),
    form(
      '#8fb04a',
      'M168 170C162 162 164 152 172 148C180 154 178 164 168 170Z',
      [stroke('#2f5a2a', 'M168 169L172 151', 0.8)],
      {
        line: 0.7,
        depth: 1.6,
      },
    ),
  ],
  /** Iron with golden ends, heavy enough to calm a river. */
  goldRod: [
    ...shaft(20, 206, '#3a4a54', 7.4),
    stroke('#8fd0d0', 'M50 176C70 172 80 180 100 176M116 176C136 172 150 180 172 176', 1.2, 'both', 0.7),
    ...[
      [16, 42],
      [186, 212],
    ].map(([from, to]) =>
      form(
        'gold',
        `M${from} 170.6H${to}V181.4H${from}Z`,
        [stroke('#6a4312', `M${from} 174H${to}M${from} 178H${to}`, 0.9, 'even', 0.7)],
        {
          line: 0.9,
          depth: 2,
        },
      ),
    ),
  ],
  /** A fishing rod for the tortoises that carry islands. */
  fishingRod: [
    form(
      '#a8844a',
      'M20 173.6L196 174.6L226 175.6V177.4L196 178.2L20 180Z',
      [
        stroke('#4a3214', 'M50 172V182M78 172V182M110 172V182M140 172V182M168 172V182M192 172V182', 1.4, 'even', 0.8),
        stroke('#f0d890', 'M24 175.4H220', 1, 'both', 0.7),
      ],
      { line: 0.9, depth: 1.6 },
    ),
    ...wraps('#8a3a2a', 56, 64, 104),
    hanging(
      222,
      177,
      stroke('#fffaf0', 'M0 0V46', 0.9, 'even', 0.9),
      stroke('#2a2a32', 'M0 42V52C0 62 -12 62 -12 52L-9 55', 3, 'even'),
      stroke('#c8d0d8', 'M0 42V52C0 62 -12 62 -12 52', 1.4, 'even'),
      form('#d8483a', 'M-3.6 22Q0 16 3.6 22Q4 30 0 32Q-4 30 -3.6 22Z', [patch('#fffaf0', 'M-4 26H4V33H-4Z')], {
        line: 0.7,
        depth: 1,
      }),
    ),
  ],
  /** Two snakes wind about the thunder god's staff. */
  thunderStaff: [
    shine('#ffe86a', 194, 174, 40, 0.5),
    ...shaft(20, 184, '#4a3a5a', 6.4),
    stroke(
      '#1d3a34',
      'M44 172C60 186 74 166 88 180M102 172C118 188 134 164 150 180C160 186 170 168 180 166',
      6,
      'even',
    ),
    stroke(
      '#4fae8a',
      'M44 172C60 186 74 166 88 180M102 172C118 188 134 164 150 180C160 186 170 168 180 166',
      4,
      'even',
    ),
    stroke('#d8f0b8', 'M104 173C118 187 134 165 150 179', 1.2, 'both', 0.8),
    form(
      '#4fae8a',
      'M174 160C180 152 192 150 198 156C196 164 186 170 178 170Z',
      [patch('#ffd24a', 'M186 155L190 156.6L186.4 158.6Z')],
      {
        line: 0.8,
        depth: 1.8,
      },
    ),
    form(
      '#fff2a8>#f0a82a',
      'M184 174L204 150L200 168L222 164L196 204L200 182L180 190Z',
      [patch('#ffffff', 'M190 172L202 154L197 172L214 168L200 188L203 177Z', 0.7)],
      {
        line: 0.9,
        depth: 1.6,
      },
    ),
    tassel(46, 178, '#8a6ae0'),
  ],
  /** The fire of the sacrifice, in a basket of bone. */
  ritualStaff: [
    shine('#ff9a3a', 200, 166, 46, 0.5),
    ...shaft(20, 184, '#6a4428', 6.4),
    ...wraps('#e8c070', 48, 58, 110, 120),
    form(
      '#fff2a8>#f0602a',
      'M186 176C178 160 186 146 196 138C196 148 202 150 204 146C206 138 212 134 218 132C216 142 226 148 226 162C226 176 214 186 202 186C196 186 190 182 186 176Z',
      [patch('#fffbe0', 'M196 178C190 168 196 160 204 156C204 164 214 162 214 172C212 180 202 182 196 178Z', 0.9)],
      { line: 0.8, depth: 0 },
    ),
    stroke(
      '#5a4a34',
      'M178 176C186 192 206 198 222 184M178 176C182 160 186 156 192 154M180 178C196 182 212 180 224 170',
      5,
      'even',
    ),
    stroke(
      '#f0e2c0',
      'M178 176C186 192 206 198 222 184M178 176C182 160 186 156 192 154M180 178C196 182 212 180 224 170',
      3,
      'even',
    ),
    ...[164, 172].map((x, i) =>
      hanging(
        x,
        179,
        form(
          i ? '#d8502c' : '#fff0d8',
          'M0 0C-6 8 -6 20 0 30C6 20 6 8 0 0Z',
          [stroke('#2a1a1a', 'M0 2V28', 0.7, 'both', 0.6)],
          { line: 0.7, depth: 1.6 },
        ),
      ),
    ),
  ],
  /** The jade staff of the queen of the west, with her headdress on it. */
  jadeStaff: [
    shine('#a8f0d0', 196, 176, 34, 0.45),
    ...shaft(20, 178, '#f0e6cc', 5.6),
    ...wraps('#c2402f', 48, 110),
    form(
      '#8fd8b4>#3f9a7a',
      'M176 176a21 21 0 1 0 42 0a21 21 0 1 0 -42 0ZM189 176a8 8 0 1 1 16 0a8 8 0 1 1 -16 0Z',
      [stroke('#1d5a48', 'M181 176C181 161 213 161 213 176C213 191 181 191 181 176', 1, 'even', 0.6)],
      { line: 0.9, depth: 3 },
    ),
    form('gold', 'M168 168L180 170V182L168 184Z', [], { line: 0.8, depth: 1.6 }),
    form('gold', 'M190 148L197 138L204 148L197 157ZM190 204L197 195L204 204L197 214Z', [], { line: 0.8, depth: 1.6 }),
    tassel(172, 182, '#c2402f'),
  ],
  /** A skull as a lamp for the souls that she keeps. */
  skullLamp: [
    shine('#9a6aff', 120, 172, 46, 0.6),
    // upright in the hand, which holds everything else aslant
    placed(
      122,
      172,
      0.84,
      56,
      form(
        '#f8f2e4>#cfc2b4',
        'M-19 -3C-19 -18 -8 -24 2 -24C14 -24 21 -14 20 -2C20 6 16 9 13 10V20H-8V11C-15 9 -19 4 -19 -3Z',
        [
          ridges('#ffffff', 'M-12 -10Q-6 -19 4 -20', 3),
          patch(
            '#2a1838',
            'M-10 -1Q-5 -6 1 0Q0 8 -5 7.6Q-10 6 -10 -1ZM17 -1Q12 -6 6 0Q6.6 8 11 7.4Q16 6 17 -1ZM3.6 6L6.6 12H0.8Z',
          ),
          stroke('#5a4a4a', 'M-4 14V20M0 14V20M4 14V20M8 14V20', 0.9, 'even'),
        ],
        { line: 0.9, depth: 3 },
      ),
      shine('#d8a8ff', -4, 2, 7, 1),
      shine('#d8a8ff', 11, 2, 6, 1),
    ),
    stroke(
      '#b48aff',
      'M98 184C96 204 116 212 132 204M142 160C152 172 150 192 140 200M104 154C96 160 94 170 97 178',
      2.6,
      'tail',
      0.9,
    ),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
