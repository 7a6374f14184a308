/*
 * Draws the limit screen from its props and the theme, and keeps no state of its own. The picture
 * and the gradient come first and lie outside the layout, so the title bar, the sentence and the
 * contact lines are painted over them. `expired` picks the sentence, and the clock stands there
 * only while time is left. The caller has to pass a fresh `left` for the clock to move.
 */
import { Fragment } from 'react'
import { Image, StyleSheet } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { getV6LeftButtonWithIconUrl } from '@/components/bar/roundBarButton'
import { clockOf } from '@/components/hook/useCountdown'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import skyline from '@/resource/kit/scene/skyline.png'
import blocked from '@/resource/kit/state/blocked.png'

interface Props {
  /** In milliseconds; 0 while it is not known. */
  left: number
  /**
   * Separate from `left`, because a `left` of 0 can also mean that the end is not known. In that
   * case the clock is hidden, but the sentence must not claim that the limit is over.
   */
  expired: boolean
  onClose: () => void
}

/**
 * Digits uses figures of equal width and Box has a least width, so the row does not shift sideways
 * when the seconds change.
 */
const { Frame, Content, Subtitle, Row, Box, Digits, Colon, Contact, ContactLine } = makeParts((tokens, isDark) => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Content: view({ flex: 1, alignItems: 'center', paddingHorizontal: 32, paddingTop: 56 }),
  Subtitle: text({ marginTop: 20, fontSize: 16, lineHeight: 24, textAlign: 'center', color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 24 }),
  Box: view({
    alignItems: 'center',
    minWidth: 52,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Digits: text({
    fontSize: 26,
    lineHeight: 32,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: isDark ? tokens['vip-text'] : '#8A5A00',
  }),
  Colon: text({ marginHorizontal: 8, fontSize: 20, fontWeight: 'bold', color: tokens['common-secondary'] }),
  Contact: view({ alignItems: 'center', paddingBottom: 40, paddingHorizontal: 32 }),
  ContactLine: text({ fontSize: 13, lineHeight: 20, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/**
 * Turns 5 into 05. Longer numbers stay whole, so 120 hours would read 120, since padStart never
 * cuts.
 */
const twoDigits = (number: number) => String(number).padStart(2, '0')

/** What a member sees who has looked at too many profiles. */
export function AccessLimitView({ left, expired, onClose }: Props) {
  // Read here although makeParts gets `isDark` too: the gradient and the back button take their
  // colors as props, outside the parts.
  const { isDark } = useTheme()
  return (
    <Frame>
      <Image source={skyline} resizeMode="cover" style={styles.picture} />
      <AngleGradient
        pointerEvents="none"
        degree={169.85}
        colors={isDark ? ['#2A2316', 'rgba(14, 15, 19, 0)'] : ['#FFF8EC', 'rgba(255, 255, 255, 0)']}
        locations={[0.3133, 0.8855]}
        style={styles.gradient}
      />
      <FadingTitleBar
        title="访问受限"
        bgColor="transparent"
        transparentStatusBarBg
        renderLeft={() => getV6LeftButtonWithIconUrl({ style: !isDark && styles.back, onPress: onClose })}
      />
      <Content>
        <Image source={blocked} resizeMode="contain" style={styles.illustration} />
        <Subtitle>{expired ? '限制已解除，可以继续浏览主页了' : '你今天浏览的主页太多了，休息一下再来吧'}</Subtitle>
        {left > 0 && !expired ? (
          <Row accessibilityRole="timer">
            {clockOf(left).map((number, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes, seconds
              <Fragment key={place}>
                {place > 0 ? <Colon>:</Colon> : null}
                <Box>
                  <Digits>{twoDigits(number)}</Digits>
                </Box>
              </Fragment>
            ))}
          </Row>
        ) : null}
      </Content>
      <Contact>
        <ContactLine>如果你认为这是误判</ContactLine>
        <ContactLine>请在「我的 - 帮助与反馈」联系官方客服</ContactLine>
      </Contact>
    </Frame>
  )
}

/**
 * These styles are the same in both themes. `back` puts a pale ground behind the back button and
 * is applied in the light theme only.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', bottom: 0, width: '100%', height: 220, opacity: 0.2 },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, height: 420 },
  back: { backgroundColor: 'rgba(255,255,255,0.6)' },
  illustration: { width: 160, height: 140 },
})
