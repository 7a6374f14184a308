/*
 * Shows forty rows under a dark gradient head with a picture, and lays a title bar over the list.
 * Scroll events hand the list's vertical offset straight to the bar through a ref, so scrolling
 * sets no state in this page. The bar's menu leads on to the `TabListsPage` route or answers with
 * a toast.
 */
import { useRef } from 'react'
import { FlatList } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import skyline from '@/resource/kit/scene/skyline.png'
import { SampleRow } from './SampleRow'

/**
 * `Bar` is absolute and takes no room, so the list begins at the top of the page and the head lies
 * beneath the bar. It must come after the list in the page to be drawn over it.
 */
const { Page, Bar, Head, Picture } = makeParts(tokens => ({
  Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Bar: view({ position: 'absolute', top: 0, right: 0, left: 0 }),
  Head: part(AngleGradient, { alignItems: 'center', justifyContent: 'flex-end', height: 240 }),
  Picture: image({ width: 260, height: 122, opacity: 0.7 }),
}))

const night = ['#101B3B', '#3D5FBF']
/**
 * Runs from `第 1 位校友` to `第 40 位校友`. The texts are also the list's keys, so they must stay
 * distinct.
 */
const rows = Array.from({ length: 40 }, (_, index) => `第 ${index + 1} 位校友`)

/**
 * Without the encoding, the `#` of `#fff` would begin a URL fragment and cut the picture short.
 */
const light = (shape: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round">${shape}</svg>`,
  )}`,
})
const back = light('<path d="M15 4.5 7.5 12l7.5 7.5"/>')
const share = light('<path d="M13.5 5v4C7 9.5 4 13 3 19c3-4 6-5 10.5-5v4L21 11.5z" stroke-linejoin="round"/>')
/**
 * Paths of no length: the round caps set on the `svg` turn each into a dot, 3.5 wide.
 */
const more = light('<path d="M4.5 12h0M12 12h0M19.5 12h0" stroke-width="3.5"/>')

/** A page whose head is a dark picture, with a bar that fades in over it. */
export default function PictureHeadPage() {
  const page = usePageContext()
  const bar = useRef<FadingTitleBarHandle>(null)
  const menu = [
    { title: '下一页', show_dot: true, callback: () => openSchemaThrottle(page, screenRoute('TabListsPage')) },
    { title: '投诉', callback: () => toast('已投诉') },
    { title: '没有做的事' },
  ]
  return (
    <Page>
      <FlatList
        data={rows}
        keyExtractor={name => name}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(nativeEvent.contentOffset.y)}
        ListHeaderComponent={
          <Head degree={180} colors={night}>
            <Picture source={skyline} />
          </Head>
        }
        renderItem={({ item }) => <SampleRow>{item}</SampleRow>}
      />
      <Bar>
        <FadingTitleBar
          ref={bar}
          title="推荐校友"
          fullMode
          useSetNativeProps
          immerseMode
          transparentStatusBarBg
          leftIcon={back}
          rightIcon1={share}
          rightIcon1Label="分享"
          onPressRightIcon1={() => toast('已分享')}
          rightIcon={more}
          menu={menu}
        />
      </Bar>
    </Page>
  )
}
