import { FILL } from '#kit'

export default <node w={1280} h={720} widget={FILL} />
