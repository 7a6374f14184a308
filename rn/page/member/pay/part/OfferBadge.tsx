/*
 * Picks the badge of an offer out of three fields and draws it either as a picture, if it begins
 * like a web address, or as words on a gradient pill. badgeOf gives undefined where there is none,
 * and the caller must check that before drawing OfferBadge, which needs a string.
 */
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text } from '@/components/parts/Part'

interface Badged {
  subscript?: unknown
  tag?: unknown
  promo_subscript?: string
}

const { Picture, Pill, Words } = makeParts(() => ({
  Picture: netImage({ position: 'absolute', top: -12, left: -7, width: 105.5, height: 28 }),
  Pill: part(AngleGradient, {
    position: 'absolute',
    top: -8,
    left: 0,
    justifyContent: 'center',
    maxWidth: '100%',
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderBottomLeftRadius: 0,
  }),
  Words: text({ fontSize: 12, lineHeight: 16, fontWeight: '600', color: '#fff' }),
}))

/**
 * Turns an empty string into undefined, because ?? passes over null and undefined but not over ''.
 * With a subscript of '' and a tag of 'HOT' the badge is 'HOT'. Numbers and objects count as no
 * badge.
 */
const filled = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/** The words of an offer's badge, or the address of its picture. */
export const badgeOf = ({ subscript, tag, promo_subscript }: Badged) =>
  filled(subscript) ?? filled(tag) ?? filled(promo_subscript)

/** Lies over the upper edge of an offer's card. */
export const OfferBadge = ({ badge }: { badge: string }) =>
  /^https?:\/\//.test(badge) ? (
    <Picture source={{ uri: badge }} />
  ) : (
    <Pill colors={orange} degree={90}>
      <Words numberOfLines={1}>{badge}</Words>
    </Pill>
  )

/**
 * May stand below OfferBadge, since it is read when the badge is drawn, after the module has been
 * evaluated.
 */
const orange = ['#FFA940', '#FF672B']
