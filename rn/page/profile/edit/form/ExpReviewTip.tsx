/*
 * Draws a small bubble with an icon and a line of text, and a pointer at its lower edge. It has to
 * stand directly above the row it speaks of.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * The pointer is a square of 8 turned by 45 degrees. At `bottom: -4` its centre lies on the
 * bubble's edge, so one corner shows below, by about 5.7, within the margin of 6. Both grounds
 * must keep one colour.
 */
const { Bubble, Words, Pointer } = makeParts(tokens => ({
  Bubble: view({
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginHorizontal: 16,
    marginBottom: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-link'] }),
  Pointer: view({
    position: 'absolute',
    left: 16,
    bottom: -4,
    width: 8,
    height: 8,
    transform: [{ rotate: '45deg' }],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** Points down at the row whose value is under review. */
export function ExpReviewTip({ tipText = '当前经历审核中，请耐心等待' }: { tipText?: string }) {
  const { tokens } = useTheme()
  return (
    <Bubble>
      <Pointer />
      <IconPicture kind="info" size={12} color={tokens['common-link']} />
      <Words>{tipText}</Words>
    </Bubble>
  )
}
