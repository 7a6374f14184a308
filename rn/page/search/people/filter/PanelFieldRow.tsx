/*
 * Draws one field of the panel in one of two forms, depending on whether the field has a fetcher.
 * With one it is a row that shows what is chosen and asks the caller to open a view; without one
 * its options are chips, changed on the spot. It holds no state: each change hands the caller a
 * whole new list.
 */
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { type PanelField, toggled } from '@/page/search/people/filter/panelFields'

interface Props {
  field: PanelField
  chosen: readonly Option[]
  onChange: (chosen: readonly Option[]) => void
  /** Opens the view of a field that takes any name. */
  onAsk: () => void
}

const { Row, Title, Chosen } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Chosen: text(
    { flex: 1, marginLeft: 16, fontSize: 14, lineHeight: 22, textAlign: 'right', color: tokens['common-tertiary'] },
    { filled: { color: tokens['common-blue'] } },
  ),
}))

/** One of the fields in the panel. */
export function PanelFieldRow({ field: { title, options, isSingle, fetcher }, chosen, onChange, onAsk }: Props) {
  const { tokens } = useTheme()
  // The labels are joined, so two schools read 985、211. An empty choice joins to an empty text,
  // which is why || can put 不限 there.
  if (fetcher) {
    return (
      <Row hitSlop={12} onPress={onAsk}>
        <Title>{title}</Title>
        <Chosen numberOfLines={1} filled={chosen.length > 0}>
          {chosen.map(({ label }) => label).join('、') || '不限'}
        </Chosen>
        <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
      </Row>
    )
  }
  // A tap in a single field replaces the choice, so tapping the chosen option again leaves it
  // chosen. Other fields go through toggled and may end up empty.
  return (
    <ChoiceChips
      title={title}
      options={options}
      chosen={chosen.map(({ value }) => value)}
      isSingle={isSingle}
      onToggle={value =>
        onChange(isSingle ? options.filter(option => option.value === value) : toggled(chosen, options, value))
      }
    />
  )
}
