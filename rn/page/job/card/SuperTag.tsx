/*
 * Draws a small pill of icon, title picture, thin line and words for a job's `type`. The type
 * picks one entry of a table, and that entry supplies the pictures, the words and the colours. In
 * the dark theme the ground comes from a token and the words take the entry's `darkColor`, while
 * the line keeps its colour.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import gold from '@/resource/job/card/gold.png'
import goldTitle from '@/resource/job/card/goldTitle.png'
import urgent from '@/resource/job/card/urgent.png'
import urgentTitle from '@/resource/job/card/urgentTitle.png'

interface Props {
  /** "GoldPosition" or "UrgentPosition". Of others nothing is said. */
  type?: string
  style?: StyleProp<ViewStyle>
}

const kinds = {
  GoldPosition: {
    words: '精选职位',
    color: '#AD6500',
    darkColor: '#E3B877',
    ground: '#FCF6ED',
    line: '#AD6500',
    icon: gold,
    title: goldTitle,
  },
  UrgentPosition: {
    words: '快速入职',
    color: '#ED7428',
    darkColor: '#ED7428',
    ground: '#FFF5EE',
    line: '#E88F50',
    icon: urgent,
    title: urgentTitle,
  },
}

type Kind = (typeof kinds)[keyof typeof kinds]

/**
 * Own keys only, so that an inherited name such as "toString" does not pass. The guard also
 * narrows the type, which lets `kinds[type]` be read without a cast.
 */
const isKind = (type = ''): type is keyof typeof kinds => Object.hasOwn(kinds, type)

const { Row, Icon, Title, Line, Words } = makeParts((tokens, isDark) => ({
  Row: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      maxWidth: 110,
      height: 20,
      marginTop: 14,
      paddingHorizontal: 6,
      borderRadius: 4,
    },
    { ground: (backgroundColor: string) => ({ backgroundColor: isDark ? tokens['tag-gray-bg'] : backgroundColor }) },
  ),
  Icon: image({ width: 18, height: 18 }),
  Title: image({ width: 20, height: 10 }),
  Line: view(
    { width: 1, height: 11, marginHorizontal: 6, opacity: 0.2 },
    { ground: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Words: text(
    { flexShrink: 0, fontSize: 12, lineHeight: 17 },
    { ink: (kind: Kind) => ({ color: isDark ? kind.darkColor : kind.color }) },
  ),
}))

/** Says in a word why a job stands out. */
export function SuperTag({ type, style }: Props) {
  // A type outside the table, or none, still draws a row without content, and its height of 20 and
  // top margin of 14 keep their room unless `style` changes them.
  if (!isKind(type)) return <Row style={style} />
  // Kept whole for `ink`, which picks between two of its colours.
  const kind = kinds[type]
  const { words, ground, line, icon, title } = kind
  return (
    <Row ground={ground} style={style}>
      <Icon source={icon} />
      <Title source={title} resizeMode="contain" />
      <Line ground={line} />
      <Words ink={kind} numberOfLines={1}>
        {words}
      </Words>
    </Row>
  )
}
