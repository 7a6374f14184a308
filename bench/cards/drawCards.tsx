/*
 * Puts `drawCards` on the window, which mounts 200 feed cards of one kind and answers the
 * milliseconds that took. The kinds are the app's own post card and `BareCard`, which shows the
 * same posts with plain views and no logic. Both are made from one list of posts, and the page
 * state and the rich text view are set up when the module loads, before a first call. Each call
 * builds its own root and takes it down again, so calls do not build on each other.
 */
import { inPage } from '@test/inPage'
import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import type { NativeRichTextProps } from '@/components/richText/NativeRichTextView'
import { setCurrentPage } from '@/core/page/currentPage'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { host } from '../../sandbox/host/phone/host'
import { nativeViews } from '../../sandbox/host/platform/nativeViews'

const picture = (name: string) => ({ url: `https://img.kelto.example/${name}.png`, w: 1200, h: 800 })

/**
 * The index goes into the names, texts and picture addresses, so no two posts are alike and
 * nothing can be reused between cards because of equal content.
 */
const posts = Array.from({ length: 200 }, (_, index): FeedItem => {
  const icon_url = picture(`avatar-${index}`).url
  return {
    id: index + 1,
    config: { target: 'vornkelto://rct?component=FeedDetailPage', show_action_bar: 1 },
    common: {
      action_bar: { like_cnt: index + 1, comment_cnt: 16, share_cnt: 3 },
      unwill_v2: { items: [{ text: '内容太水', type: 1 }] },
    },
    style1: {
      header: {
        title: `会员 ${index}`,
        desc: '盐粒音画 · 产品经理',
        time_subtitle: '3小时前',
        avatar_card: { avatar: { icon_url } },
      },
      title: `第 ${index} 次把按钮挪了 40 像素`,
      text: `第 ${index} 天，还是没有人找到导出。大家的第一反应是做引导，讨论了两周。`,
      imgs: ['a', 'b', 'c'].map(name => picture(`${name}-${index}`)),
    },
  }
})

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 40, height: 40, borderRadius: 20, borderWidth: 0.5, borderColor: '#EEEFF7' },
  lines: { flex: 1, gap: 2 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: '#15161F' },
  note: { fontSize: 12, lineHeight: 17, color: '#AFB1BC' },
  control: { width: 25, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 18, height: 18, tintColor: '#6E727A' },
  title: { marginTop: 10, fontSize: 16, lineHeight: 25, fontWeight: 'bold', color: '#15161F' },
  text: { marginTop: 8, fontSize: 16, lineHeight: 25, color: '#15161F' },
  pictures: { flexDirection: 'row', gap: 4, marginTop: 10, borderRadius: 8, overflow: 'hidden' },
  tile: { flex: 1, aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, height: 40 },
  count: { fontSize: 13, lineHeight: 18, color: '#6E727A' },
})

/**
 * One shared handler makes the bare card's touchables pressable without a new function for each
 * drawing.
 */
const nothing = () => {}

/**
 * The measure for the app's card: it has no state, hooks or conditions beyond optional fields.
 * When `FeedPostCard` gains or loses a visible part, this one has to follow, or the two times no
 * longer compare the same picture.
 */
function BareCard({ feed: { style1: { header, title, text, imgs } = {}, common } }: { feed: FeedItem }) {
  const { share_cnt, comment_cnt, like_cnt } = common?.action_bar ?? {}
  // The counts are laid out in the order share, comment, like. The labels also serve as keys below
  // and so must differ.
  const options = [
    { label: '分享', picture: iconPictures.share, count: share_cnt },
    { label: '评论', picture: iconPictures.comment, count: comment_cnt },
    { label: '点赞', picture: iconPictures.like, count: like_cnt },
  ]
  return (
    <TouchableOpacity onPress={nothing} style={styles.card}>
      <View style={styles.row}>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel={`${header?.title}头像`} onPress={nothing}>
          <Image source={{ uri: header?.avatar_card?.avatar?.icon_url }} style={styles.avatar} />
        </TouchableOpacity>
        <View style={styles.lines}>
          <Text numberOfLines={1} style={styles.name}>
            {header?.title}
          </Text>
          <Text numberOfLines={1} style={styles.note}>
            {`${header?.time_subtitle} · ${header?.desc}`}
          </Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="不感兴趣"
          onPress={nothing}
          style={styles.control}
        >
          <Image source={iconPictures.down} style={styles.icon} />
        </TouchableOpacity>
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={5} style={styles.text}>
        {text}
      </Text>
      <View style={styles.pictures}>
        {imgs?.map(({ url }) => (
          <TouchableOpacity key={url} onPress={nothing} style={styles.tile}>
            <Image source={{ uri: url }} style={styles.picture} />
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.row}>
        {options.map(({ label, picture, count }) => (
          <TouchableOpacity
            key={label}
            accessibilityRole="button"
            accessibilityLabel={label}
            onPress={nothing}
            style={styles.option}
          >
            <Image source={picture} style={styles.icon} />
            <Text style={styles.count}>{count}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </TouchableOpacity>
  )
}

// The app asks for the version of its host before it uses what that can do.
setCurrentPage({ auth_info: host.member, req: { component: '' }, react_id: '' })

// On a phone the host draws the marked texts. How the development host does it is no work of the app.
nativeViews.KTRNRichTextView = ({ richText: { text, numberOfLines }, style }: NativeRichTextProps) => (
  <Text numberOfLines={numberOfLines} style={style}>
    {text}
  </Text>
)

/**
 * The elements are made once, when the module loads, so creating them is not part of the measured
 * time. What is measured is React calling the components, building the DOM and the browser laying
 * it out.
 */
const cards = {
  app: posts.map((feed, index) => <FeedPostCard key={feed.id} feedData={feed} position={index} />),
  bare: posts.map(feed => <BareCard key={feed.id} feed={feed} />),
}
/**
 * Made once for all calls, because a component type made anew in each would add its own cost to
 * the measured part.
 */
const InPage = inPage()

declare global {
  interface Window {
    drawCards: (kind: keyof typeof cards) => number
  }
}

/** Answers how many milliseconds it takes until they have their places on the screen. */
window.drawCards = kind => {
  // The container has to be in the document: a detached one gets no layout, and the cards would
  // have no places to work out.
  const place = document.body.appendChild(document.createElement('div'))
  const root = createRoot(place)
  const start = performance.now()
  // Without `flushSync`, `render` would only schedule the work, and the clock would stop before a
  // card exists.
  flushSync(() => root.render(<InPage>{cards[kind]}</InPage>))
  // Reading a box forces the browser to finish the layout now; otherwise that would happen after
  // the time was taken.
  place.getBoundingClientRect()
  const time = performance.now() - start
  // Taking the cards down comes after the clock has stopped. It is flushed too, so that the tree
  // is gone before its container is removed and the next call finds a document without old cards.
  flushSync(() => root.unmount())
  place.remove()
  return time
}
