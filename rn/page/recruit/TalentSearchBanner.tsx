/*
 * Draws an offer of talent search in two sizes: a card with a picture and stacked faces, and a
 * single row. Both hand their whole layout to the same link as its one child, so a tap on any part
 * leads to the button's target, and the button is merely styled text. Title, faces and the
 * button's words may each be missing, and the layout closes up around them.
 */
import type { ReactElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import ground from '@/resource/recruit/position/searchCard.png'

/** What the page that shows a banner offers. */
interface TalentSearchOffer {
  title?: string
  users?: readonly { avatar?: string }[]
  /**
   * The target serves the whole banner, while the text only decides whether a button is drawn:
   * without it a tap still leads to the target.
   */
  button?: { text?: string; target?: string }
}

interface Props {
  data: TalentSearchOffer
  /** Of the outer frame. */
  containerStyle?: StyleProp<ViewStyle>
  /** Of the card. */
  innerStyle?: StyleProp<ViewStyle>
}

interface LargeProps extends Props {
  titleStyle?: StyleProp<TextStyle>
  /** Leaves out the picture behind it all. */
  hideLg?: boolean
}

/**
 * Apply is a pill, its radius of 14 being half its line of 28, and its automatic left margin keeps
 * it at the right edge even with nothing before it. Each Face is pulled 6 to the left over its
 * neighbour, and the padding of Faces makes up for the first: four faces of 20 take 6 + 4 × 14 =
 * 62.
 */
const { Frame, Card, Ground, Title, Row, Apply, Line, SmallTitle, Faces, Face } = makeParts(tokens => ({
  Frame: view({}),
  Card: view({ gap: 12, padding: 16, borderRadius: 12, overflow: 'hidden', backgroundColor: tokens['common-blue-bg'] }),
  Ground: image(covering),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 36 }),
  Apply: text({
    marginLeft: 'auto',
    paddingHorizontal: 14,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 13,
    fontWeight: '500',
    lineHeight: 28,
    color: tokens['common-text-white'],
    backgroundColor: tokens['common-main'],
  }),
  Line: view({
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  SmallTitle: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-primary'] }),
  Faces: view({ flexDirection: 'row', paddingLeft: 6 }),
  Face: netImage({ width: 20, height: 20, marginLeft: -6, borderRadius: 10 }),
}))

/**
 * Comes after innerStyle in the list of styles, where the later entry wins, so no flexDirection
 * given from outside can turn the row into a column.
 */
const inRow = { flexDirection: 'row' } as const

/** The whole banner is one link. */
const OfferLink = ({ data: { button }, children }: { data: TalentSearchOffer; children: ReactElement<object> }) => (
  <ExposureTracker object="talent_search_banner">
    <HrefLink href={button?.target}>{children}</HrefLink>
  </ExposureTracker>
)

/** Offers talent search, with some of those who can be found. */
export function TalentSearchBanner({ data, containerStyle, innerStyle, titleStyle, hideLg = false }: LargeProps) {
  // The default stands in for undefined only; the stack then gets an empty list.
  const { title, users = [], button } = data
  // The picture is the card's first child, so the title and the row are painted over it. With
  // hideLg the card's plain blue ground remains.
  return (
    <OfferLink data={data}>
      <Frame style={containerStyle}>
        <Card style={innerStyle}>
          {hideLg ? null : <Ground source={ground} resizeMode="cover" />}
          <Title style={titleStyle}>{title}</Title>
          <Row>
            <AvatarStack avatars={users} paramName="avatar" defaultAvatar="" />
            {button?.text ? <Apply>{button.text}</Apply> : null}
          </Row>
        </Card>
      </Frame>
    </OfferLink>
  )
}

/** The same in one row. */
export function CompactTalentSearchBanner({ data, containerStyle, innerStyle }: Props) {
  // An empty list drops the Faces box altogether, as it would otherwise still take its padding of
  // 6 and a gap of 8 in front of the title.
  const { title, users = [], button } = data
  // Of the three, only the title may shrink, and it is cut to one line. A long one therefore ends
  // in dots and leaves the faces and the button their full width.
  return (
    <OfferLink data={data}>
      <Frame style={containerStyle}>
        <Line style={[innerStyle, inRow]}>
          {users.length > 0 ? (
            <Faces>
              {users.map(({ avatar }, at) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the same face may come twice
                <Face key={at} source={{ uri: avatar }} />
              ))}
            </Faces>
          ) : null}
          <SmallTitle numberOfLines={1}>{title}</SmallTitle>
          {button?.text ? <Apply>{button.text}</Apply> : null}
        </Line>
      </Frame>
    </OfferLink>
  )
}
