/*
 * Lays out tags as chips that wrap onto further rows, and hands the pressed tag object back to the
 * caller, who decides where it leads.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'

interface Props {
  tags: readonly NetworkTag[]
  onPress: (tag: NetworkTag) => void
}

/**
 * The line height of 32 gives the chip its height, and the radius of 16 is half of that, which
 * makes the ends round. Change them together.
 */
const { Chips, Chip, Word } = makeParts(tokens => ({
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 }),
  Chip: touchable({ maxWidth: '100%', paddingHorizontal: 12, borderRadius: 16, backgroundColor: tokens['bg-card'] }),
  Word: text({ fontSize: 13, lineHeight: 32, color: tokens['common-primary'] }),
}))

/** Tags in as many rows as they need. */
export const TagChips = ({ tags, onPress }: Props) => (
  <Chips>
    {tags.map((tag, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same text may come twice
      <Chip key={`${tag.tag_text}_${index}`} activeOpacity={0.8} onPress={() => onPress(tag)}>
        <Word numberOfLines={1}>{tag.tag_text}</Word>
      </Chip>
    ))}
  </Chips>
)
