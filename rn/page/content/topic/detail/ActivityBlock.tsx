/*
 * Draws the campaign of a topic: a heading with a link to the rules, an explanation, a field that
 * looks like an input, the punch card and the banners. Each part appears only if the header record
 * has its data, and the whole block is left out when `isActivityDetailShow` says so. Nothing is
 * typed or sent here: the field, the punch card and its share button call back to the page, while
 * rules and banners open their targets directly.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { isActivityDetailShow } from '@/page/content/topic/detail/isActivityDetailShow'
import { PunchCard } from '@/page/content/topic/detail/PunchCard'
import type { TopicLook } from '@/page/content/topic/detail/topicLooks'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

interface Props {
  data: GlobalTopicHeaderData
  theme?: TopicLook
  /** Of the page, unless told. */
  semanticTheme?: Theme
  /** Both open the editor. */
  onPressInputArea: () => void
  onCalendarTodayPress: () => void
  /** Makes a picture of the member's punch card. */
  onPressPunchShare: () => void
}

/**
 * With `isMoney` the block takes the card colour and is set off by a band 8 high in the page
 * colour, instead of the hairline below. `Input` has the card colour too and would vanish on such
 * a block, so there it gets an outline.
 */
const { Block, TitleRow, Title, Rules, RulesText, Desc, Input, Hint, Banner, BannerPicture } = makeParts(tokens => ({
  Block: view(
    {
      padding: 16,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: tokens['common-border'],
      backgroundColor: tokens['bg-page'],
    },
    {
      isMoney: {
        borderTopWidth: 8,
        borderTopColor: tokens['bg-page'],
        borderBottomWidth: 0,
        backgroundColor: tokens['bg-card'],
      },
    },
  ),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ fontSize: 16, fontWeight: 'bold', color: tokens['common-primary'] }),
  Rules: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  RulesText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Desc: text({ marginTop: 8, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Input: touchable(
    {
      flexDirection: 'row',
      gap: 6,
      height: 64,
      marginTop: 12,
      padding: 12,
      borderRadius: 8,
      backgroundColor: tokens['bg-card'],
    },
    { isMoney: { borderWidth: StyleSheet.hairlineWidth, borderColor: tokens['common-border'] } },
  ),
  Hint: text({ flex: 1, fontSize: 13, lineHeight: 16, color: tokens['common-secondary'] }),
  Banner: touchable({ marginTop: 12 }),
  BannerPicture: netImage({ width: '100%', height: 64, borderRadius: 8 }),
}))

/** The campaign that goes on in a topic. */
export const ActivityBlock = observer(function ActivityBlock({ data, theme, semanticTheme, ...props }: Props) {
  const context = usePageContext()
  const pageTheme = useTheme()
  // The colours go two ways: through `ThemeContext` to the parts below, and directly to the icons,
  // which take a colour as a prop. Both have to come from `colors`, or the icons would keep the
  // page's theme when another is passed in.
  const colors = semanticTheme ?? pageTheme
  // Read the fields from `header` from here on, not from `data`; `PunchCard` is given the watched
  // record as well.
  const header = watchRecord(data)
  // This return has to stay below the hooks above, since React needs them called in the same order
  // on every render, whether or not the block is shown.
  if (!isActivityDetailShow(header)) return null

  // Without banners the empty list keeps both the lookup of the first target and the `map` below
  // working. A banner without a target is still drawn, but cannot be pressed.
  const { banner = [], explicit_text, inner_text, punch_card_activity_info } = header
  // `||` rather than `??`, so that an empty `head_pic_target` also gives way to the first banner's
  // target. If both are empty or absent, the link to the rules is not drawn.
  const rules = header.head_pic_target || banner[0]?.target
  const isMoney = theme === 'money'
  return (
    <ThemeContext value={colors}>
      <Block isMoney={isMoney}>
        <TitleRow>
          <Title accessibilityRole="header">话题活动</Title>
          {rules ? (
            <Rules accessibilityRole="link" hitSlop={10} onPress={() => openSchemaThrottle(context, rules)}>
              <IconPicture kind="info" size={12} color={colors.tokens['common-secondary']} />
              <RulesText>活动规则</RulesText>
            </Rules>
          ) : null}
        </TitleRow>
        {explicit_text ? <Desc>{explicit_text}</Desc> : null}
        {inner_text ? (
          <Input isMoney={isMoney} activeOpacity={0.8} onPress={props.onPressInputArea}>
            <IconPicture kind="keys" width={16} height={12} color={colors.tokens['common-tertiary']} />
            <Hint numberOfLines={2}>{inner_text}</Hint>
          </Input>
        ) : null}
        {punch_card_activity_info ? (
          <PunchCard
            topic={header}
            onCalendarTodayPress={props.onCalendarTodayPress}
            onPressPunchShare={props.onPressPunchShare}
          />
        ) : null}
        {banner.map(({ url, target }) => (
          <Banner
            key={url}
            accessibilityRole="link"
            accessibilityLabel="活动"
            activeOpacity={0.9}
            disabled={!target}
            onPress={() => openSchemaThrottle(context, target)}
          >
            <BannerPicture source={{ uri: url }} resizeMode="cover" />
          </Banner>
        ))}
      </Block>
    </ThemeContext>
  )
})
