/*
 * Lays out a popup with a list whose single `row` is a heading over a grid of talent cells. One
 * cell is written here, and its icon, number and name have no content yet, so code has to supply
 * it. The row and the grid inside it both set `resize`.
 */
import { Heading, List, Num, Popup, Small } from '#kit'
import { CreaturTalentAtlas } from '#modules/creatur/CreaturTalentAtlas.ts'
import { CreaturTalentItem } from '#modules/creatur/CreaturTalentItem.ts'

export default (
  <Popup use={CreaturTalentAtlas} title="天赋图鉴" w={720} h={640}>
    <List w={672} h={560} y={-24} gap={2}>
      <node name="row" w={660} layout={{ kind: 'column', gap: 4, across: 'center', resize: true }}>
        <Heading text="传说天赋" w={640} />
        <node name="talents" w={636} h={100} layout={{ kind: 'grid', resize: true }}>
          <node name="talent" w={106} h={100} button use={CreaturTalentItem}>
            <sprite name="icon" w={68} h={68} y={14} />
            <Num name="numLbl" x={26} y={-10} />
            <Small name="nameLbl" y={-34} />
          </node>
        </node>
      </node>
    </List>
  </Popup>
)
