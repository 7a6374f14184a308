/*
 * Hands the theme of the hook to `SegmentedCore`, after the props so that none replaces it.
 */
import { type Segment, SegmentedCore, type SegmentedProps } from '@/components/choice/SegmentedCore'
import { useTheme } from '@/components/theme/useTheme'

export const Segmented = <Option extends Segment>(props: SegmentedProps<Option>) => (
  <SegmentedCore {...props} semanticTheme={useTheme()} />
)
