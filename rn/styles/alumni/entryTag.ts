import { text } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** The red badge of an entry. It hangs over the right edge of what it marks. */
export const entryTag = () =>
  text({
    position: 'absolute',
    top: 0,
    right: -17,
    overflow: 'hidden',
    paddingHorizontal: 4,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 14,
    color: color.gray_000,
    backgroundColor: color.red_600,
  })
