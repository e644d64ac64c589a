import { FILL, Guide } from '#kit'
import { MainUI } from '#src/MainUI.ts'
import { BottomBar, TopLeft, TopRight } from '#src/prefab/main/bars.tsx'
import { ChatPreview } from '#src/prefab/main/ChatPreview.tsx'
import { City } from '#src/prefab/main/City.tsx'
import { Activities, LeftColumn } from '#src/prefab/main/columns.tsx'
import { Strip } from '#src/prefab/main/Strip.tsx'
import { TaskBar } from '#src/prefab/main/stripButtons.tsx'

/** The main screen; windows open on its layers "pop" and "top", fights run in "game". */
export default (
  <node w={1280} h={720} widget={FILL} use={MainUI}>
    <City />
    <Strip />
    <node name="game" w={1280} h={720} widget={FILL} />

    <BottomBar />
    <TaskBar />
    <LeftColumn />
    <Activities />
    <TopLeft />
    <TopRight />
    <ChatPreview />

    {/* covers the fight for a moment, in the colour that a scene gives it */}
    <sprite name="black" src="ui/main#white" w={1280} h={720} widget={FILL} active={false} />
    <node name="pop" w={1280} h={720} widget={FILL} />
    {/* in front of the windows that attach to the main screen itself: a question has to lie over them */}
    <node name="top" w={1280} h={720} z={50} widget={FILL} />
    <Guide />
  </node>
)
