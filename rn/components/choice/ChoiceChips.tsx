/*
 * Lays out options as wrapping chips, beneath a title and hint if there are any. Each option is
 * brought to a value and a label, drawn by `ChoiceChip`, and lit when its value is in `chosen`. A
 * press only calls `onToggle` or `onExpand`; the new choice and the folded state must come back
 * through props to be seen. The look props go to the option chips and to the folding chip alike,
 * so that they match.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { type ChipLook, ChoiceChip } from '@/components/choice/ChoiceChip'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

type Value = string | number

interface Props<Chosen extends Value> extends ChipLook {
  title?: string
  /**
   * Shown only beside a title.
   */
  hint?: string
  /** Names a group without a title to those who hear it. */
  accessibilityLabel?: string
  /** A word that stands alone is its own value. */
  options?: readonly (Chosen | { value: Chosen; label: string })[]
  /**
   * Compared strictly, so the number 1 does not light an option with the value '1'.
   */
  chosen: readonly (Value | undefined)[]
  onToggle: (value: Chosen) => void
  /** So many are shown until the member asks for the others. */
  collapsedCount?: number
  /**
   * Kept by the caller: without a new value here, a press on the folding chip shows nothing more.
   */
  isExpanded?: boolean
  onExpand?: () => void
  style?: StyleProp<ViewStyle>
  /** Chips behind the others that do something else. */
  children?: ReactNode
}

const { Group, Heading, Title, Hint, Chips, Turned } = makeParts(tokens => ({
  Group: view({ gap: 12 }),
  Heading: view({ flexDirection: 'row', alignItems: 'baseline', gap: 8 }),
  Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Hint: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }, { tight: { gap: 8 } }),
  Turned: view({}, { up: { transform: [{ rotate: '180deg' }] } }),
}))

/**
 * Gives both forms of an option the same shape: the number 3 becomes the value 3 with the label
 * '3'.
 */
const chipOf = <Chosen extends Value>(option: Chosen | { value: Chosen; label: string }) =>
  typeof option === 'object' ? option : { value: option, label: String(option) }

/** Small rounded words to choose from, under what they are for. How many may be chosen is up to `onToggle`. */
export function ChoiceChips<Chosen extends Value>({
  title,
  hint,
  accessibilityLabel = title,
  options = [],
  chosen,
  onToggle,
  collapsedCount = 0,
  isExpanded = false,
  onExpand,
  style,
  children,
  ...look
}: Props<Chosen>) {
  const { tokens } = useTheme()
  // Without options the title and `children` are gone too. The hook above has to run before this
  // return.
  if (options.length === 0) return null
  // Of 5 options with a `collapsedCount` of 2, two are shown until the group is expanded. With
  // only 2 options nothing would be hidden, so there is no folding chip; a count of 0 never folds.
  const isLong = collapsedCount > 0 && options.length > collapsedCount
  const quiet = { color: tokens['common-secondary'] }
  // A `size` that is given, even 'l', narrows the gap between the chips from 10 to 8.
  return (
    <Group style={style}>
      {title ? (
        <Heading>
          <Title accessibilityRole="header">{title}</Title>
          {hint ? <Hint numberOfLines={1}>{hint}</Hint> : null}
        </Heading>
      ) : null}
      <Chips
        tight={look.size !== undefined}
        accessibilityRole={look.isSingle ? 'radiogroup' : undefined}
        accessibilityLabel={look.isSingle ? accessibilityLabel : undefined}
      >
        {options.slice(0, isLong && !isExpanded ? collapsedCount : undefined).map(option => {
          // The value is also the React key, so no two options may share one.
          const { value, label } = chipOf(option)
          return (
            <ChoiceChip
              key={value}
              {...look}
              label={label}
              isChosen={chosen.includes(value)}
              onPress={() => onToggle(value)}
            />
          )
        })}
        {isLong ? (
          <ChoiceChip
            {...look}
            label={isExpanded ? '收起更多' : '展开更多'}
            action={isExpanded ? '收起更多' : '展开更多'}
            aria-expanded={isExpanded}
            labelStyle={quiet}
            onPress={onExpand}
          >
            <Turned up={isExpanded}>
              <IconPicture kind="down" size={12} color={tokens['common-secondary']} />
            </Turned>
          </ChoiceChip>
        ) : null}
        {children}
      </Chips>
    </Group>
  )
}
