/*
 * Lays out two catalogue pages of looping skill effects over one scene. Both start inactive, so a
 * page shows only once something activates it by name. The first page is a grid with a column per
 * key of elements and a row per form; the second puts each state on its own copy of the same
 * figure, lifted by heightOf.
 */
import { elements, states } from '#assets/art/skills.ts'
import { Scenery, Small } from '#kit'

/**
 * Columns centre on 5.5, which suits twelve elements: column 0 lands at -572 and column 11 at 572.
 */
const ELEMENT_GAP = 104
const FORM_ROWS = { hit: 310, shot: 240, whirl: 170, fall: 20, pillar: -110, quake: -200, field: -250, seal: -315 }
const STATE_GAP = 175
/**
 * Index 7 starts the second row. There is no third: index 14 would land on index 7, at x -525 and
 * y -240.
 */
const STATE_COLUMNS = 7

/** Where an effect sits on its bearer. */
const heightOf = (name: string) =>
  name.startsWith('mark') ? 205 : name === 'buff_xuanyun' ? 180 : /rise|fall|qilin/.test(name) ? 0 : 88

/** Every effect of skills on a real ground: "forms" by element, "states" on a fighter. */
export default (
  <node>
    <Scenery place="nanshan" />
    <node name="forms" active={false}>
      {Object.keys(elements).flatMap((element, column) =>
        Object.entries(FORM_ROWS).map(([form, y]) => (
          <spine
            src={`effect/${element}_${form}`}
            animation=""
            loop
            x={(column - 5.5) * ELEMENT_GAP}
            y={y}
            scale={form === 'seal' ? 0.16 : form === 'quake' || form === 'field' ? 0.26 : 0.55}
          />
        )),
      )}
    </node>
    <node name="states" active={false}>
      {Object.keys(states).map((name, i) => (
        <node x={((i % STATE_COLUMNS) - 3) * STATE_GAP} y={i < STATE_COLUMNS ? 90 : -240}>
          <spine src="role/houyi" animation="wait" loop />
          <spine src={`effect/${name}`} animation="" loop y={heightOf(name)} />
          <Small text={name} y={-24} />
        </node>
      ))}
    </node>
  </node>
)
