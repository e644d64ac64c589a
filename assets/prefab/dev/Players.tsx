import { Avatar, FILL, NameTag, Slate } from '#kit'
import { PlayerSheet } from '#src/dev/players.ts'

/** Heads of heroes and monsters, avatars and rank titles in every state. */
export default (
  <node widget={FILL} use={PlayerSheet}>
    <Slate w={1260} h={700} />
    <node name="heads" w={1140} h={340} y={150} layout={{ kind: 'grid', gap: 24 }} />
    <node name="avatars" x={-280} y={-140} layout={{ kind: 'row', gap: 30, resize: true }}>
      {[1, 2, 3, 4, 5].map(() => (
        <Avatar />
      ))}
    </node>
    <node name="tags" x={330} y={-180} w={300} h={260} layout={{ kind: 'column', gap: 10 }}>
      {[0, 1, 2, 3, 4, 5, 6].map(() => (
        <NameTag ax={0} />
      ))}
    </node>
  </node>
)
