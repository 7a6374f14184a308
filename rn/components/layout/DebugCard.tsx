/*
 * Shows a record as indented JSON beside a picture, under its `type`. The text is worked out by
 * `jsonOf` and kept until another record comes; without a record nothing is drawn.
 */
import { useMemo } from 'react'
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import bird from '@/resource/kit/people/house.png'

interface Props {
  /** The record of a card that the app does not draw. */
  item?: { type?: string }
}

const { Row, Column, Title, Kind, CodeBox, Code } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', padding: 18 }),
  Column: view({ flexShrink: 1 }),
  Title: text({ marginBottom: 2, fontSize: 16, fontWeight: 'bold', color: tokens['common-primary'] }),
  Kind: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  CodeBox: view({
    marginTop: 6,
    padding: 8,
    borderRadius: 2,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#efeff4',
  }),
  Code: text({
    fontFamily: 'Menlo-Regular',
    fontSize: 12,
    lineHeight: 16,
    color: isDark ? tokens['common-secondary'] : '#334',
  }),
}))

/**
 * The radius is half of the side, which makes the picture a circle.
 */
const round = { width: 56, height: 56, marginRight: 8, borderRadius: 28 }

/** Stands for a custom card while the app is debugged. */
export function DebugCard({ item }: Props) {
  // Stands before the early return because hooks must run in the same order on each render. A
  // record changed in place keeps its old text, since only a new reference counts as a change.
  const json = useMemo(() => jsonOf(item), [item])
  if (!item) return null
  return (
    <Row>
      <Image source={bird} style={round} />
      <Column>
        <Title>调试模式</Title>
        <Kind>{`自定义卡片【${item.type ?? ''}】`}</Kind>
        <CodeBox>
          <Code>{json}</Code>
        </CodeBox>
      </Column>
    </Row>
  )
}

function jsonOf(item: unknown) {
  try {
    // Throws on a record that refers to itself or holds a BigInt.
    return JSON.stringify(item, null, 2)
  } catch {
    // The card still shows its title and type then, above an empty code box.
    return ''
  }
}
