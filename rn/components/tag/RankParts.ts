import { makeParts } from '@/components/parts/makeParts'
import { image, part, text } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'

/** A picture, and what somebody is ranked for. */
export const RankParts = makeParts((_tokens, isDark) => ({
  RankWrapper: part(TapBox, {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    // It is as wide as its content.
    marginRight: 'auto',
    maxWidth: '100%',
    borderRadius: 4,
    backgroundColor: isDark ? '#33271F' : '#fff7f0',
  }),
  RankIcon: image({ width: 47.5, height: 20 }),
  RankText: text({
    flexShrink: 1,
    marginLeft: 4,
    marginRight: 8,
    fontSize: 12,
    lineHeight: 20,
    color: isDark ? '#E3B08E' : '#8c411c',
  }),
}))
