/*
 * Builds from the theme's tokens the styles that ad templates share for text, pictures and mark.
 * Both mark containers spread one common row: the top-left one leaves the flow by absolute
 * position, the bottom-right one stays in it and aligns to the end.
 */
import { scaleSize } from '@/components/scale/design750'
import { makeStyles } from '@/core/theme/makeStyles'

/**
 * The const assertion keeps 'row' and 'center' as literal types, which a style needs in place of
 * plain strings.
 */
const mark = { flexDirection: 'row', alignItems: 'center' } as const

/** The look of the ads beside a content. */
export const useTemplateStyles = makeStyles(tokens => ({
  markTopLeftStyle: {
    ...mark,
    position: 'absolute',
    top: 6,
    left: 6,
    minHeight: 18,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  markNone: { display: 'none' },
  markLabelTopLeftText: { fontSize: 10, lineHeight: 16, color: '#FFFFFF' },
  newMarkBottomRightStyle: { ...mark, alignSelf: 'flex-end', marginTop: 6 },
  newMarkBottomRightText: { fontSize: 11, lineHeight: 16, color: tokens['common-tertiary'] },
  singleImage: { borderRadius: scaleSize(6), backgroundColor: '#C9C9C9' },
  singleImageContent: { flexDirection: 'row', alignItems: 'center' },
  threeImages: { flexDirection: 'row', gap: 4, overflow: 'hidden' },
  text: { fontSize: 16, lineHeight: 23, color: tokens['common-primary'] },
}))
