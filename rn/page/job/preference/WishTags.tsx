/*
 * Draws one section of the wishes and the removable tags inside it. `WishRow` gives the heading
 * and the button that adds or changes something, and takes as children whatever belongs below,
 * such as `WishTags`. Neither holds a list: a tap is reported through `onOperate` or `onRemove`,
 * and the caller must pass changed entries to alter what is shown.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { nameWith } from '@/core/util/nameWith'

/**
 * `maxWidth` on `Tag` together with `flexShrink` on `TagText` lets a long name be cut to one line
 * inside its tag, so that the closing icon keeps its place.
 */
const { Row, Head, Title, Operation, OperationText, Tags, Tag, TagText, Hint } = makeParts(tokens => ({
  Row: view({ gap: 12, paddingVertical: 16, paddingHorizontal: 16 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
  Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Operation: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  OperationText: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }),
  Tag: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  TagText: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-blue'] }),
  Hint: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

interface RowProps {
  /**
   * It is also joined to `operation` for the accessibility label: "添加" and "期望城市" are read as
   * "添加期望城市", which tells apart the buttons of several rows.
   */
  title: string
  /** What adds or changes something. */
  operation: string
  icon?: IconKind
  onOperate: () => void
  children?: ReactNode
}

/** One kind of wish: its name, the way to add one, and below it those that the member has. */
export function WishRow({ title, operation, icon = 'more-1', onOperate, children }: RowProps) {
  const { tokens } = useTheme()
  return (
    <Row>
      <Head>
        <Title>{title}</Title>
        <Operation
          accessibilityRole="button"
          accessibilityLabel={`${operation}${title}`}
          hitSlop={12}
          onPress={onOperate}
        >
          <IconPicture kind={icon} size={12} color={tokens['common-tertiary']} />
          <OperationText>{operation}</OperationText>
        </Operation>
      </Head>
      {children}
    </Row>
  )
}

interface TagsProps<Entry> {
  entries: readonly Entry[]
  textOf: (entry: Entry) => string | undefined
  /**
   * Gets the same object that stands in `entries`, so the caller may compare by identity.
   */
  onRemove: (entry: Entry) => void
  /** On each that was taken from the profile, in the place of a hint after them all. */
  badge?: string
}

/** A tap on one takes it away. */
export function WishTags<Entry extends object>(props: TagsProps<Entry>) {
  const { entries, textOf, onRemove, badge } = props
  // Read by name because `Entry` may be any object type and need not declare the field. Both
  // `true` and 1 count, and a missing field means that the entry is unmarked.
  const isFromProfile = (entry: Entry) => Boolean(Reflect.get(entry, 'is_from_profile'))
  const { tokens } = useTheme()
  // Without entries nothing is rendered, so `Row` adds no gap for an empty line. The return has to
  // stay below `useTheme`, since hooks must run in the same order each time.
  if (entries.length === 0) return null
  // The key joins all the values of an entry, so `{ province: '浙江', city: '杭州' }` becomes "浙江,杭州".
  // Two entries with equal values would share a key, so the list must hold no duplicates. With a
  // `badge` each marked tag carries it; without one, a single marked entry is enough for the one
  // hint after all the tags.
  return (
    <Tags>
      {entries.map(entry => (
        <Tag
          key={Object.values(entry).join()}
          accessibilityLabel={nameWith(`删除${textOf(entry)}`, badge && isFromProfile(entry) ? badge : '')}
          onPress={() => onRemove(entry)}
        >
          <TagText numberOfLines={1}>{textOf(entry)}</TagText>
          {badge && isFromProfile(entry) ? <Hint>{badge}</Hint> : null}
          <IconPicture kind="close" size={8} color={tokens['common-blue']} />
        </Tag>
      ))}
      {!badge && entries.some(isFromProfile) ? <Hint>智能识别</Hint> : null}
    </Tags>
  )
}
