/*
 * Draws a round tag with an icon and one line of text that opens its target. The press handler
 * first records the click pings and then opens the target, under a guard for repeated taps. A tag
 * without text draws nothing.
 */
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { SmallTag } from '@/page/record/feed/PostBlock'
import hot from '@/resource/feed/mark/hot.png'

interface Props {
  data: SmallTag
  /** Where the tag brings no icon; none where this is null. */
  defaultIcon?: ImageSourcePropType | null
  style?: StyleProp<ViewStyle>
  tagTextStyle?: StyleProp<TextStyle>
  /** Of the ground, which lies behind the tag as a view of its own. */
  bgStyle?: StyleProp<ViewStyle>
}

const { Tag, Ground, Icon, Label } = makeParts((tokens, isDark) => ({
  Tag: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    overflow: 'hidden',
  }),
  Ground: view({
    position: 'absolute',
    inset: 0,
    borderRadius: 14,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA',
  }),
  Icon: image({ width: 12, height: 12.5, marginRight: 4 }),
  Label: text({
    flexShrink: 1,
    fontSize: 12,
    fontFamily: 'PingFangSC-Regular',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
}))

/** Leads to the posts that many talk about now. */
export function FeedHotPostTag({ data, defaultIcon = hot, style, tagTextStyle, bgStyle }: Props) {
  // The hooks stand above the return for a missing text, since React needs them in the same order
  // at each render.
  const context = usePageContext()
  const { text, icon: uri, target, click_pings } = data
  const open = useTapOnce(() => {
    logSchema(context, click_pings)
    openSchemaThrottle(context, target)
  })
  if (!text) return null

  // The tag's own icon comes first. The parameter's default fills in for `undefined` but not for
  // null, so leaving out `defaultIcon` gives the hot mark, and null gives no icon at all.
  const icon = uri ? { uri } : defaultIcon
  return (
    <Tag style={style} onPress={open}>
      <Ground style={bgStyle} />
      {icon ? <Icon source={icon} resizeMode="contain" /> : null}
      <Label numberOfLines={1} style={tagTextStyle}>
        {text}
      </Label>
    </Tag>
  )
}
