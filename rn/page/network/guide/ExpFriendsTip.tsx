/*
 * Draws the two tops of the list of possible acquaintances. ExpFriendsTip greets the member in a
 * speech bubble beside a guide figure, and ExpFriendsHeader sets a title and a subtitle on a
 * picture. Both only lay out their props and begin with a padding, because the page's title bar
 * lies over them.
 */
import { ImageBackground } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import ground from '@/resource/network/guide/ground.png'
import guide from '@/resource/network/guide/guide.png'
import spark from '@/resource/network/guide/spark.png'

/**
 * Tip and Spark are measured from BAR_HEIGHT, so they move along if the bar changes. Header keeps
 * its height of 205 on every phone, and only its text starts lower on an iPhone X, at 99 instead
 * of 75. Ground is taken out of the flow, and as the first child it is painted behind the text.
 */
const { Tip, Bubble, Hello, Words, Spark, Guide, Header, Ground, Subtitle } = makeParts((tokens, isDark) => ({
  Tip: view({
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingTop: BAR_HEIGHT + 12,
    paddingBottom: 16,
    paddingHorizontal: 16,
  }),
  Bubble: view({
    flex: 1,
    padding: 14,
    borderRadius: 10,
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#E6ECFF',
  }),
  Hello: text({ marginBottom: 4, fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ fontSize: 14, lineHeight: 21, color: tokens['common-primary'] }),
  Spark: image({ position: 'absolute', top: BAR_HEIGHT + 4, right: 78, width: 20, height: 20 }),
  Guide: image({ width: 70, height: 90 }),
  Header: view({
    height: 205,
    paddingTop: 75 + ifIphoneX(24, 0),
    paddingHorizontal: 20,
    overflow: 'hidden',
  }),
  Ground: part(ImageBackground, { position: 'absolute', inset: 0 }),
  Subtitle: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * A plain style, since DrefRichText is not one of the parts above; its colour depends on the theme
 * and is added at the time of drawing.
 */
const title = { fontSize: 20, lineHeight: 30, fontWeight: 'bold' } as const

/** Somebody explains whom the member sees here. */
export const ExpFriendsTip = ({ realname, isEdu }: { realname: string; isEdu: boolean }) => {
  // The two words must change together: studies go with schoolmates, a job with colleagues.
  const [exp, people] = isEdu ? ['教育经历', '同学'] : ['工作经历', '同事']
  return (
    <Tip>
      <Bubble>
        <Hello numberOfLines={1}>{`Hi, ${realname}`}</Hello>
        <Words>{`根据你填写的${exp}，我为你找到了一些可能认识的${people}，你可以在这里直接添加好友哦~`}</Words>
      </Bubble>
      <Guide source={guide} />
      <Spark source={spark} />
    </Tip>
  )
}

/** The other design: how many were found. */
export function ExpFriendsHeader({ text, subTitle }: { text: string; subTitle: string }) {
  // Needed for the title alone; the other parts get their tokens from makeParts.
  const { tokens } = useTheme()
  return (
    <Header>
      <Ground source={ground} resizeMode="cover" />
      <DrefRichText text={text} numberOfLines={2} style={[title, { color: tokens['common-primary'] }]} />
      <Subtitle numberOfLines={2}>{subTitle}</Subtitle>
    </Header>
  )
}
