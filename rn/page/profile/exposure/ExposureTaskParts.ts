import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, touchable, view } from '@/components/parts/Part'

/** What the page of the exposure cards is drawn with. */
export const ExposureTaskParts = makeParts(tokens => ({
  Scroll: scrollView({ paddingBottom: 40 }),
  RoundButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginHorizontal: 12,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Head: view({ gap: 4, paddingVertical: 20, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Heading: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Hint: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Block: view({ gap: 16, marginTop: 12, padding: 16, backgroundColor: tokens['bg-card'] }),
  Exp: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Logo: netImage({ width: 32, height: 32, borderRadius: 6 }),
  Company: text({ flexShrink: 1, fontSize: 15, fontWeight: '500', lineHeight: 21, color: tokens['common-primary'] }),
  Position: text({ maxWidth: '45%', fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  TaskHead: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Task: text({ flex: 1, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  State: text(
    { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] },
    { done: { color: tokens['common-green'] }, missing: { color: tokens['common-red'] } },
  ),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Foot: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 16,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
}))
