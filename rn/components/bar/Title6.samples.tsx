/*
 * Shows the bar over a sky gradient in three states: with its default picture and text, with a
 * back arrow and another text, and with an empty right text, which leaves the right button out.
 */
import { NAVI_BAR_V6_LEFT_BACK_ARROW_ICON_URL } from '@/components/bar/barPictures'
import { overPicture } from '@/components/bar/overPicture'
import { Title6 } from '@/components/bar/Title6'
import type { Samples } from '@/components/sample/Samples'

const onPressRight = () => {}

const samples: Samples = {
  name: 'Title6',
  alsoCalled: ['NavigationBarV6', 'EditorTitleBar', 'useGuideStepClose', 'useGuideClose'],
  states: {
    平常: overPicture(<Title6 title="编辑工作经历" onPressRight={onPressRight} />),
    返回: overPicture(
      <Title6
        title="编辑工作经历"
        leftUrl={NAVI_BAR_V6_LEFT_BACK_ARROW_ICON_URL}
        rightText="完成"
        onPressRight={onPressRight}
      />,
    ),
    没有右按钮: overPicture(<Title6 title="身份认证" rightText="" />),
  },
}
export default samples
