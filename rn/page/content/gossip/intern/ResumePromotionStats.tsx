/*
 * Draws a box that says to which circle a resume was recommended, with its two counts side by side
 * below. Everything shown is derived from the post by getResumePromotionStats; when that yields
 * nothing, nothing is drawn, so a caller need not check the post first. The button only reports
 * its press, and what follows is up to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { formatPromotionCount, getResumePromotionStats, promotionUnit } from '@/page/content/gossip/intern/promotion'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  gossip: Gossip
  /**
   * Goes to the outer box, for instance for margins that depend on the place of use.
   */
  style?: StyleProp<ViewStyle>
  /** Leaves out the button. */
  hide?: boolean
  /**
   * Has no effect together with `hide`, as the button is its only source.
   */
  onRecommendPress?: () => void
}

/**
 * Circle may shrink, so a long name is cut to one line before it pushes the button out. The
 * automatic left margin holds the button at the right edge, and `last` keeps at least 8 between it
 * and the words.
 */
const { Box, Row, Words, Circle, Button, ButtonText, Data, Cell, Count, Unit, Divider } = makeParts(tokens => ({
  Box: view({ gap: 8, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }, { last: { marginRight: 8 } }),
  Circle: text({
    flexShrink: 1,
    marginHorizontal: 2,
    fontSize: 13,
    fontWeight: '600',
    lineHeight: 18,
    color: tokens['common-primary'],
  }),
  Button: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 24,
    marginLeft: 'auto',
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: tokens['tag-selected-bg'],
  }),
  ButtonText: text({ fontSize: 12, color: tokens['common-blue'] }),
  Data: view({ flexDirection: 'row', alignItems: 'center' }),
  Cell: view({ flex: 1, flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 2 }),
  Count: text({
    flexShrink: 1,
    fontSize: 18,
    fontWeight: '600',
    color: tokens['common-primary'],
    fontVariant: ['tabular-nums'],
  }),
  Unit: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Divider: view({ width: 1, height: 16, backgroundColor: tokens['common-border'] }),
}))

/**
 * The button is 24 high; 4 more above and below make 32 that can be touched.
 */
const widened = { top: 4, bottom: 4, left: 4, right: 4 }

/** Under a post that is shown in the circle of a company: where that is, and who has seen it. */
export function ResumePromotionStats({ gossip, style, hide = false, onRecommendPress }: Props) {
  const { tokens } = useTheme()
  const stats = getResumePromotionStats(gossip)
  // Hooks have to stay above this return: a post may gain or lose its stats between two renders,
  // and React needs the same hooks in each.
  if (!stats) return null
  const { browseCount, viewCount, targetCircleName } = stats
  // The sentence is built from three pieces around the circle's name. Without a name the outer two
  // close up and still read as a sentence.
  return (
    <Box style={style}>
      <Row>
        <Words>简历已被推荐至</Words>
        {targetCircleName ? <Circle numberOfLines={1}>{targetCircleName}</Circle> : null}
        <Words last>同事圈</Words>
        {hide ? null : (
          <Button hitSlop={widened} onPress={onRecommendPress}>
            <ButtonText>我也要曝光</ButtonText>
            <IconPicture kind="right" size={8} color={tokens['common-blue']} />
          </Button>
        )}
      </Row>
      <Data>
        <PromotionCount count={browseCount} unit="次曝光" />
        <Divider />
        <PromotionCount count={viewCount} unit="人查看简历" />
      </Data>
    </Box>
  )
}

/**
 * Both helpers are given the same raw count, because the digits from one and the prefix from the
 * other are read as a single figure. A number too wide for its half of the row shrinks to no less
 * than 0.75 of its size, from 18 to 13.5.
 */
const PromotionCount = ({ count, unit }: { count: number; unit: string }) => (
  <Cell>
    <Count numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.75}>
      {formatPromotionCount(count)}
    </Count>
    <Unit>{promotionUnit(count) + unit}</Unit>
  </Cell>
)
