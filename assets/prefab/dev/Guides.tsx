import { Btn, Cells, Paper, Row, Text } from '#kit'
import { GuideRow, GuideSheet } from '#src/dev/guides.tsx'

/** A window full of targets for the tutorial; each case of the sample data is one step. */
export default (
  <node use={GuideSheet}>
    <Paper w={1260} h={700} />
    <Cells name="list" w={260} h={300} x={-480} y={150}>
      <Row w={250} h={52} button use={GuideRow}>
        <Text name="lb" />
      </Row>
    </Cells>
    <node name="items" x={-100} y={240} layout={{ kind: 'row', gap: 20, resize: true }} />
    <node name="heroes" x={-100} y={80} layout={{ kind: 'row', gap: 20, resize: true }} />
    <node name="slots" x={330} y={80} layout={{ kind: 'row', gap: 20, resize: true }}>
      {[1, 2, 3].map(k => (
        <sprite name={`slot${k}`} src="ui/public#dk_slot" w={100} h={100} />
      ))}
    </node>
    <node name="cards" x={-480} y={-200} />
    <Btn name="btn_go" text="出发" y={-100} />
    <Btn name="btn_edge" text="边上" x={540} y={-310} />
    <Btn name="btn_top" text="顶上" x={552} y={310} />
  </node>
)
