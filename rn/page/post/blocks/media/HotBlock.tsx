/*
 * Draws a one-line strip with an icon, a bold title and some words, which opens a link when the
 * data has a target. Title and words may each be missing, but without both nothing is drawn. A tap
 * first records the click and then navigates, with the page context passed to both steps.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { PostBlock } from '@/page/record/feed/PostBlock'
import flame from '@/resource/feed/mark/hot.png'

interface Props {
  data?: PostBlock['hot']
  style?: StyleProp<ViewStyle>
}

const { Line, Icon, Title, Words } = makeParts((tokens, isDark) => ({
  Line: part(TapBox, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    marginTop: 12,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FFF6EC',
  }),
  Icon: image({ width: 14, height: 14 }),
  Title: text({ fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: isDark ? '#FFB25C' : '#A85000' }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** What many talk about now, and this post too. */
export function HotBlock({ data = {}, style }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Inside the component `text` is the words from the data and hides the imported `text` that
  // builds the parts above.
  const { icon, title, text, target, click_pings } = data
  const open = useTapOnce(() => {
    logSchema(context, click_pings)
    openSchemaThrottle(context, target)
  })
  if (!title && !text) return null

  // Without a target the strip takes no tap handler and shows no arrow. `Words` is drawn even when
  // empty, because its `flex: 1` fills the row and keeps the arrow at the right end.
  return (
    <Line accessibilityRole="link" activeOpacity={0.8} onPress={target ? open : undefined} style={style}>
      <Icon source={icon ? { uri: icon } : flame} resizeMode="contain" />
      {title ? <Title numberOfLines={1}>{title}</Title> : null}
      <Words numberOfLines={1}>{text}</Words>
      {target ? <IconPicture kind="right" size={12} color={tokens['common-tertiary']} /> : null}
    </Line>
  )
}
