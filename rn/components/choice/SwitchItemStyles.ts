/*
 * Makes the shared looks of setting rows: the card around them, the row with its words, and the
 * thin line between two rows. The sizes of the switch stand apart as plain styles, because
 * `SwitchRow` hands them to `SlideSwitch` as props.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** Settings with a switch at their end. */
export const SwitchItemStyles = makeParts((tokens, isDark) => ({
  Main: view({ marginHorizontal: 12, marginTop: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({ textAlign: 'center', fontSize: 18, fontWeight: '600', color: tokens['common-primary'] }),
  Item: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 54,
    paddingVertical: 12,
    paddingHorizontal: 16,
  }),
  Words: view({ flex: 1 }),
  ItemTitle: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  ItemDesc: text({
    marginTop: 2,
    fontSize: 14,
    lineHeight: 20,
    color: isDark ? tokens['common-secondary'] : '#999999',
  }),
  Line: view({ height: 0.5, marginHorizontal: 16, backgroundColor: tokens['common-border'] }),
}))

/**
 * Both widths are numbers, as the slide is reckoned from them: 40 - 20 - 2 * 2 = 16.
 */
export const switchContainerStyle = { width: 40, height: 24, borderRadius: 20 } as const
export const circleStyle = { width: 20, height: 20, borderRadius: 10 } as const
