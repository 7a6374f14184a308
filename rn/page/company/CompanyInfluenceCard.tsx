/*
 * Draws a company's card: a banner, a row with name, facts and influence score, and below it a
 * picture that can be tapped. It keeps no state, so each render follows from the props alone, with
 * factsOf and scoreParts turning the record into text. The flag isCompact swaps the layout: banner
 * and honor go, logo and hot icon come in. A tap on the lower picture is logged first and then
 * handed to the native host, which shows the picture.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { logV2 } from '@/core/tracking/pingUrls'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { CompanyPicture, freeImg } from '@/page/company/freeImg'
import { factsOf, scoreParts } from '@/page/company/influenceCard'
import ground from '@/resource/company/ground.png'
import hot from '@/resource/company/hot.png'

interface CompanyInfluenceCardProps {
  data: CompanyCardRecord
  /**
   * Goes into the log entries only; nothing on the card is drawn from it.
   */
  webcid?: string
  name?: string
  /** The company's own, by its address. */
  picture?: string
  /** With its logo, in the place of the picture as a banner. */
  isCompact?: boolean
  /**
   * Concerns the lower picture, the one that can be tapped. The banner depends on isCompact alone.
   */
  hidesPicture?: boolean
  /**
   * Each entry is laid on one part inside Head, such as hotImages on Hot. The honor, the label and
   * both pictures take no style from here.
   */
  styles?: {
    backgroundImage?: StyleProp<ImageStyle>
    companyInfo?: StyleProp<ViewStyle>
    content?: StyleProp<ViewStyle>
    cname?: StyleProp<TextStyle>
    tinfo?: StyleProp<TextStyle>
    hotImages?: StyleProp<ImageStyle>
    integer?: StyleProp<TextStyle>
    decimals?: StyleProp<TextStyle>
  }
  react_id: string
  /** Go into its records. */
  trackParams?: object
}

const EVENT_NAME = 'company_card_list'

/**
 * Ground comes first inside Head so that logo, text and score are painted over it. Card hides what
 * overflows, which is what rounds the corners of the banner.
 */
const { Card, Ground, Head, Lines, Name, Facts, Honor, Score, Line, Hot, Integer, Decimals, Label, Shown } = makeParts(
  (tokens, isDark) => ({
    Card: view({ overflow: 'hidden', borderRadius: 8, backgroundColor: tokens['bg-card'] }),
    Ground: image({ ...covering, opacity: isDark ? 0.04 : 0.14 }),
    Head: view({ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 }),
    Lines: view({ flex: 1, gap: 4 }),
    Name: text({ fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
    Facts: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
    Honor: text({
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      borderRadius: 4,
      fontSize: 11,
      lineHeight: 18,
      color: tokens['vip-text'],
      backgroundColor: tokens['tag-gray-bg'],
    }),
    Score: view({ alignItems: 'center', gap: 2 }),
    Line: view({ flexDirection: 'row', alignItems: 'baseline' }),
    Hot: image({ alignSelf: 'center', width: 16, height: 16, marginRight: 2 }),
    Integer: text({ fontSize: 24, fontWeight: 'bold', lineHeight: 30, color: tokens['vip-text'] }),
    Decimals: text({ fontSize: 14, fontWeight: 'bold', lineHeight: 20, color: tokens['vip-text'] }),
    Label: text({ fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] }),
    Shown: touchable({ marginHorizontal: 16, marginBottom: 16 }),
  }),
)

/**
 * The radius of 0 leaves the rounding to Card, whose edge cuts the banner.
 */
const banner = { width: '100%', height: 120, borderRadius: 0 } as const
/**
 * The full width is that of Shown, which has margins of 16, so this picture is 32 narrower than
 * the card.
 */
const block = { width: '100%', height: 140 } as const

/** A company, and how much influence it has. Its picture opens in full size. */
export function CompanyInfluenceCard({ data, webcid, name, isCompact = false, ...card }: CompanyInfluenceCardProps) {
  // A default stands in for undefined only. The picture chosen here serves the banner, the lower
  // picture and the full-size view alike, so the three cannot differ.
  const { picture = freeImg, hidesPicture = false, styles = {}, react_id, trackParams } = card
  const { logo, honor, influence } = data
  // The two parts are drawn as separate texts on one baseline, with the dot joined to the second:
  // parts 86 and 5 read 86.5, and the smaller type begins at the dot.
  const [integer, decimals] = scoreParts(influence)
  const tell = (action: string, extra?: object) => {
    // Later keys win: webcid replaces one in trackParams, and extra replaces both. The action ends
    // the event name, so "click" gives company_card_list.company_card.click, and an empty action
    // logs nothing.
    if (action) logV2(react_id, `${EVENT_NAME}.company_card.${action}`, { ...trackParams, webcid, ...extra })
  }
  const enlarge = () => {
    tell('click')
    // The optional call does nothing where the host has no such method; the click is logged by
    // then all the same. The list has to cross as JSON text, even for one picture.
    KeltoNative.show_large_images?.(react_id, toJson([{ url: picture }]), 0)
  }
  return (
    <Card>
      {isCompact ? null : <CompanyPicture uri={picture} style={banner} />}
      <Head style={styles.companyInfo}>
        <Ground source={ground} resizeMode="cover" style={styles.backgroundImage} />
        {isCompact && logo ? <Avatar uri={logo} size="l" shape="square" resizeMode="stretch" /> : null}
        <Lines style={styles.content}>
          <Name numberOfLines={1} style={styles.cname}>
            {name}
          </Name>
          <Facts numberOfLines={1} style={styles.tinfo}>
            {factsOf(data, isCompact ? '·' : ' ')}
          </Facts>
          {honor && !isCompact ? <Honor>{honor}</Honor> : null}
        </Lines>
        <Score>
          <Line>
            {isCompact ? <Hot source={hot} style={styles.hotImages} /> : null}
            <Integer style={styles.integer}>{integer}</Integer>
            <Decimals style={styles.decimals}>{`.${decimals}`}</Decimals>
          </Line>
          <Label>企业影响力</Label>
        </Score>
      </Head>
      {hidesPicture ? null : (
        <Shown accessibilityLabel="查看公司图片" pressThrottle={500} onPress={enlarge}>
          <CompanyPicture uri={picture} style={block} />
        </Shown>
      )}
    </Card>
  )
}
