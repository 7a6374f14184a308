/*
 * Gives the sample viewer the module frame in its typical states: filled, with a title too long
 * for its line, and empty, along with the main card and the loading shape.
 */
import { Grey } from '@/components/sample/Grey'
import type { Samples } from '@/components/sample/Samples'
import { ContactEmptyBlockHintV6 } from '@/page/profile/frame/ContactEmptyBlockHintV6'
import { DetailMainCard } from '@/page/profile/frame/DetailMainCard'
import { PlaceholderSection } from '@/page/profile/frame/PlaceholderSection'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'

/**
 * Does nothing, but has to be there: a title line without a handler is disabled.
 */
const onPress = () => {}
/**
 * One piece of content for several states, so that only the frame differs between them.
 */
const words = <Grey>写得少，删得多。</Grey>

const samples: Samples = {
  name: 'ProfileModule',
  states: {
    模块: (
      <ProfileModule name="sample" title="工作经历" blackSubTitle="添加" onPress={onPress}>
        {words}
      </ProfileModule>
    ),
    '模块，标题很长': (
      <ProfileModule
        name="sample"
        title="参与过的公益、社团与一切业余时间里的正经事"
        blackSubTitle="添加"
        onPress={onPress}
      >
        {words}
      </ProfileModule>
    ),
    '模块，没有内容': (
      <ProfileModule name="sample" title="作品" noArrow>
        <ContactEmptyBlockHintV6 text="添加你的第一个作品" onPress={onPress} />
      </ProfileModule>
    ),
    主卡片: <DetailMainCard>{words}</DetailMainCard>,
    加载中: <PlaceholderSection />,
  },
}

export default samples
