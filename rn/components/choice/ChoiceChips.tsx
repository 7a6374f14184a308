import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

type Value = string | number

interface Props<Chosen extends Value> {
  title?: string
  hint?: string
  options?: readonly { value: Chosen; label: string }[]
  chosen: readonly Value[]
  /** One takes the place of the other. */
  isSingle?: boolean
  onToggle: (value: Chosen) => void
  /** So many are shown until the member asks for the others. */
  collapsedCount?: number
  isExpanded?: boolean
  onExpand?: () => void
}

const { Group, Heading, Title, Hint, Chips, Chip, Label, Turned } = makeParts(tokens => ({
  Group: view({ gap: 12 }),
  Heading: view({ flexDirection: 'row', alignItems: 'baseline', gap: 8 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Hint: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }),
  Chip: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      maxWidth: '100%',
      minHeight: 36,
      paddingVertical: 8,
      paddingHorizontal: 14,
      borderRadius: 18,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { chosen: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Label: text(
    { flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] }, quiet: { color: tokens['common-secondary'] } },
  ),
  Turned: view({}, { up: { transform: [{ rotate: '180deg' }] } }),
}))

/** Things to choose from, under what they are for. */
export function ChoiceChips<Chosen extends Value>({
  title,
  hint,
  options = [],
  chosen,
  onToggle,
  ...props
}: Props<Chosen>) {
  const { isSingle = false, collapsedCount = 0, isExpanded = false, onExpand } = props
  const { tokens } = useTheme()
  if (options.length === 0) return null
  const isLong = collapsedCount > 0 && options.length > collapsedCount
  return (
    <Group>
      {title ? (
        <Heading>
          <Title accessibilityRole="header">{title}</Title>
          {hint ? <Hint numberOfLines={1}>{hint}</Hint> : null}
        </Heading>
      ) : null}
      <Chips accessibilityRole={isSingle ? 'radiogroup' : undefined}>
        {options.slice(0, isLong && !isExpanded ? collapsedCount : undefined).map(({ value, label }) => {
          const isChosen = chosen.includes(value)
          return (
            <Chip
              key={value}
              chosen={isChosen}
              accessibilityRole={isSingle ? 'radio' : 'checkbox'}
              aria-checked={isChosen}
              onPress={() => onToggle(value)}
            >
              <Label chosen={isChosen}>{label}</Label>
            </Chip>
          )
        })}
        {isLong ? (
          <Chip aria-expanded={isExpanded} onPress={onExpand}>
            <Label quiet>{isExpanded ? '收起更多' : '展开更多'}</Label>
            <Turned up={isExpanded}>
              <IconPicture kind="down" size={12} color={tokens['common-secondary']} />
            </Turned>
          </Chip>
        ) : null}
      </Chips>
    </Group>
  )
}
