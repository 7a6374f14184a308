/*
 * Holds the styled pieces for the text column of a card: its container, the name row with the
 * activity label, and the description row. Sizes go through scaleSize, so they follow the design's
 * scale instead of being fixed. In the dark theme colours come from the tokens, in the light one
 * from COLORS or from literals written here.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { COLORS } from '@/styles/profile/ActionButtonPaletteStyles'

/**
 * Passed on so that users of these parts can take the palette from the same module.
 */
export { COLORS }

/** The column beside a person's face. */
export const infoColumnParts = makeParts((tokens, isDark) => ({
  InfoContainer: view({ flexDirection: 'row', alignItems: 'flex-start', width: '100%', paddingLeft: scaleSize(16) }),
  NameRow: view(
    { flexDirection: 'row', alignItems: 'center', marginTop: scaleSize(32), marginBottom: scaleSize(8) },
    { isBlur: { marginLeft: scaleSize(16) } },
  ),
  NameWrapper: view({ position: 'relative', flexShrink: 1, marginRight: scaleSize(8) }),
  NameText: text({
    flexShrink: 1,
    marginRight: scaleSize(8),
    fontSize: scaleSize(32),
    fontWeight: '600',
    color: isDark ? tokens['common-primary'] : COLORS.textPrimary,
  }),
  ActiveTime: text({
    paddingHorizontal: scaleSize(6),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    fontSize: scaleSize(20),
    color: isDark ? tokens['common-green'] : '#25a86f',
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5f9',
  }),
  DescText: text({
    marginBottom: scaleSize(8),
    fontSize: scaleSize(24),
    fontWeight: '500',
    color: isDark ? tokens['common-secondary'] : COLORS.textSecondary,
  }),
  DescRow: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 0 }),
}))
