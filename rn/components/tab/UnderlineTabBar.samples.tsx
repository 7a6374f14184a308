/*
 * Sets the two underline bars above real pages, in the variants that callers use. The bars are
 * given no tabs or scroll value here: inTabView hands them to a tab view along with the labels,
 * and the tab view supplies the rest.
 */
import { View } from 'react-native'
import { IndexedImageMap } from '@/components/image/inlinePictures'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { inTabView } from '@/components/tab/inTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { UnderlineTabBar } from '@/components/tab/UnderlineTabBar'
import { getResourceUri } from '@/core/share/getResourceUri'
import alumni from '@/resource/kit/badge/alumni.png'

const { Hint } = makeParts(tokens => ({ Hint: text({ fontSize: 11, color: tokens['common-tertiary'] }) }))

/**
 * Each entry is a pair, taken apart below: the first picture goes to imgs, the second to
 * activeImgs, which replaces it while the tab is active.
 */
const numbers = [IndexedImageMap[1], IndexedImageMap[2], IndexedImageMap[3]]

/**
 * Badges go by tab index, so the null before this dot leaves the first tab bare.
 */
const dot = (
  <View style={{ width: 6, height: 6, marginBottom: 10, marginLeft: 2, borderRadius: 3, backgroundColor: '#FF001F' }} />
)

/**
 * A label is split at its comma, so the 3 in the first sample with a subtitle is drawn as small
 * text beside the title. The flex of 0 there keeps tabs as wide as their texts. In imgs, an
 * undefined entry leaves that tab its written title. Where no underline width is given, as in the
 * bar with a picture title, two tabs get a quarter of the inner width.
 */
const samples: Samples[] = [
  {
    name: 'TabBarV5',
    states: {
      平常: inTabView(<TabBarV5 />, ['推荐', '关注', '同事', '岗谈']),
      一页: inTabView(<TabBarV5 />, ['全部']),
      副标题与红点: inTabView(
        <TabBarV5
          tabsItemStyle={{ flex: 0, marginRight: 40 }}
          badges={[null, dot]}
          subtitleStyleNormal={{ fontSize: 11 }}
          subtitleStyleActive={{ fontSize: 11 }}
        />,
        ['关注,3', '粉丝'],
      ),
      返回按钮: inTabView(<TabBarV5 show_back_button />, ['访客', '看过']),
    },
  },
  {
    name: 'UnderlineTabBar',
    states: {
      榜单: inTabView(
        <UnderlineTabBar
          backgroundColor="#FFFFFF"
          tabHeight={44}
          tabUnderlineDefaultWidth={24}
          tabUnderlineDefaultHeight={2}
          underlineColor="#0052FF"
          titleStyleNormal={{ fontSize: 15, color: '#666666' }}
          titleStyleActive={{ fontSize: 15, fontWeight: '500', color: '#222222' }}
        />,
        ['月榜', '总榜'],
      ),
      图片标题: inTabView(
        <UnderlineTabBar
          imgs={[undefined, getResourceUri({ url: alumni })]}
          tipView={() => <Hint>可左右滑动</Hint>}
          underlineColor="#0052FF"
        />,
        ['同事', '校友会'],
      ),
      选中换图: inTabView(
        <UnderlineTabBar
          imgs={numbers.map(([plain]) => plain)}
          activeImgs={numbers.map(([, lit]) => lit)}
          imgStyle={{ width: 24, height: 24 }}
          tabUnderlineDefaultWidth={20}
          underlineColor="#0052FF"
        />,
        ['热榜', '招聘', '人脉'],
      ),
    },
  },
]
export default samples
