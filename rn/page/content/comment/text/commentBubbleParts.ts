import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** A comment that is shown by itself, in a frame with a flag and a tail. The pictures come with the comment. */
export const commentBubbleParts = makeParts(tokens => ({
  CmtWrap: view({
    paddingHorizontal: 20,
    paddingTop: 22,
    paddingBottom: 16,
    borderWidth: 0.5,
    borderColor: 'rgba(0, 82, 255, 0.5)',
    borderRadius: 8,
    borderBottomLeftRadius: 0,
  }),
  CmtFlag: image({ position: 'absolute', top: -7, left: 12, width: 60, height: 15 }),
  CmtArrow: image({ position: 'absolute', bottom: -13, left: -1, width: 16, height: 13 }),
  CmtArrowBg: view({
    position: 'absolute',
    bottom: -0.5,
    left: 0,
    width: 14.5,
    height: 1,
    backgroundColor: tokens['bg-card'],
  }),
  CmtText: text({ fontSize: 17, lineHeight: 23, color: tokens['common-primary'] }),
  CmtFooter: view({ flexDirection: 'row', alignItems: 'flex-end', marginTop: 11 }),
  CmtImg: image({ width: 102, height: 102, borderRadius: 7 }),
  Likes: text({ flex: 1, fontSize: 12, fontWeight: '400', textAlign: 'right', color: tokens['common-tertiary'] }),
}))
