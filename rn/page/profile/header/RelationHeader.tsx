/*
 * Shows two members side by side with what connects them: the degree, a line and the number of
 * shared friends, and tags below. All of it arrives as props. The gradient ground and the room for
 * the title bar are there from the start, while the rest waits for a flag, so the page has its
 * colours before its content.
 */
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { AngleGradient, type GradientProps } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { DegreeBadge } from '@/page/profile/header/DegreeBadge'
import { Header } from '@/page/profile/header/headerParts'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * The count comes from cmf and not from the length of relations, of which only the first name is
 * read. With cmf 3 and a first friend called 小林 the text is 小林等3位共同好友; without a name it is
 * 3位共同好友, and with cmf 0 there is no text at all.
 */
interface Props {
  my_card: ContactCardData
  u2_card: ContactCardData
  /** Whom both know. */
  relations?: readonly ContactCardData[]
  /**
   * Handed on unchecked: if it is missing, the badge shows the second degree.
   */
  dist?: number
  /** How many friends both have in common. */
  cmf?: number
  /**
   * Each text is also the React key of its tag, so no text may occur twice.
   */
  tags?: readonly string[]
  /**
   * Until this is true neither the members nor the tags are rendered, even if their data is
   * already here.
   */
  init?: boolean
}

/**
 * The colours are for the light theme; the stops and the direction serve both themes.
 */
const ground: GradientProps = {
  colors: ['#EAEAFF', '#CCE2FF'],
  locations: [0.03, 0.99],
  start: { x: 0.2, y: 0 },
  end: { x: 0.8, y: 1 },
}

/**
 * Both persons and the space between them have flex 1, so they share the width equally: of 360, 48
 * go to the padding and 104 to each. Long names are therefore cut within their own third.
 */
const { Ground, BarRoom, Pair, Person, Name, Between, Line, Count, Tags, Tag, TagText } = makeParts(tokens => ({
  Ground: part(AngleGradient, { width: '100%' }),
  BarRoom: view({ height: BAR_HEIGHT }),
  Pair: view({ flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 24 }),
  Person: view({ flex: 1, alignItems: 'center' }),
  Name: text({ marginTop: 6, fontSize: 14, fontWeight: 'bold', color: tokens['common-primary'] }),
  Between: view({ flex: 1, alignItems: 'center', paddingTop: 14, gap: 6 }),
  Line: view({ alignSelf: 'stretch', height: 1, backgroundColor: tokens['common-tertiary'] }),
  Count: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginTop: 12 }),
  Tag: view({ paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4, backgroundColor: tokens['bg-card'] }),
  TagText: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

/**
 * The colours must come after the spread, or those of the light theme would replace the dark ones.
 */
export function HeaderLinearBG({ children }: Pick<Parameters<typeof Ground>[0], 'children'>) {
  const { isDark } = useTheme()
  return (
    <Ground {...ground} colors={isDark ? ['#1E1F3A', '#14243C'] : ground.colors}>
      {children}
    </Ground>
  )
}

/**
 * One of the two members. The width comes from the row, so it belongs inside Pair.
 */
const Side = ({ card }: { card: ContactCardData }) => (
  <Person>
    <ContactAvatar contact={card} avatar_size="xl" />
    <Name numberOfLines={1}>{card.name}</Name>
  </Person>
)

/** How two members know one another. */
export const RelationHeader = ({ my_card, u2_card, relations = [], dist, cmf = 0, tags = [], init }: Props) => (
  <HeaderLinearBG>
    <Header>
      <BarRoom />
      {init ? (
        <>
          <Pair>
            <Side card={my_card} />
            <Between>
              <DegreeBadge dist={dist} />
              <Line />
              {cmf > 0 ? (
                <Count numberOfLines={1}>
                  {relations[0]?.name ? `${relations[0].name}等${cmf}位共同好友` : `${cmf}位共同好友`}
                </Count>
              ) : null}
            </Between>
            <Side card={u2_card} />
          </Pair>
          {tags.length > 0 ? (
            <Tags>
              {tags.map(tag => (
                <Tag key={tag}>
                  <TagText>{tag}</TagText>
                </Tag>
              ))}
            </Tags>
          ) : null}
        </>
      ) : null}
    </Header>
  </HeaderLinearBG>
)
