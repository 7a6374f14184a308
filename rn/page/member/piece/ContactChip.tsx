/*
 * Draws a small card of one person: a round avatar, the name, and a line made of company and job.
 * The text widths are capped so that chips stay narrow enough to stand in a row. The work line is
 * shortened by character count first, and the layout may still cut it to one line.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

export interface ChipCard {
  real_name?: string
  company?: string
  job?: string
  /** The avatar's address. */
  figure?: string
}

const { Chip, Words, Name, Work } = makeParts((tokens, isDark) => ({
  Chip: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(84),
    marginLeft: scaleSize(20),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(8),
    backgroundColor: isDark ? 'rgba(255, 250, 240, 0.12)' : 'rgba(255, 250, 240, 0.7)',
  }),
  Words: view({ marginLeft: scaleSize(14) }),
  Name: text({
    maxWidth: scaleSize(120),
    fontSize: scaleSize(24),
    fontWeight: '500',
    color: tokens['common-primary'],
  }),
  Work: text({
    maxWidth: scaleSize(180),
    fontSize: scaleSize(20),
    color: isDark ? '#E9EAF0' : tokens['common-secondary'],
  }),
}))

const border = { borderWidth: scaleSize(2), borderColor: 'rgba(87, 51, 0, 0.12)' }

/** The beginning of the company and the end of the job, with a dot where either is cut. */
export function workLine({ company = '', job = '' }: ChipCard) {
  // Spreading splits by code points, so a character made of two UTF-16 units is not cut in half.
  const [from, to] = [[...company], [...job]]
  // One dot serves both: "Abcdef" and "Designer" give "Abcd.gner". With four characters or fewer
  // on each side they are joined without a dot, as "Acme" and "Chef" become "AcmeChef".
  const dot = from.length > 4 || to.length > 4 ? '.' : ''
  return from.slice(0, 4).join('') + dot + to.slice(-4).join('')
}

/** Somebody in few words. */
export const ContactChip = ({ card }: { card: ChipCard }) => (
  <Chip>
    <Avatar uri={card.figure} size={scaleSize(60)} shape="round" style={border} />
    <Words>
      <Name numberOfLines={1}>{card.real_name}</Name>
      <Work numberOfLines={1}>{workLine(card)}</Work>
    </Words>
  </Chip>
)
