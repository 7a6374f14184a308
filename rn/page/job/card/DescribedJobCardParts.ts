import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

/** A job with its description and its company in a box. */
export const DescribedJobCardParts = makeParts(tokens => ({
  root: view({ marginBottom: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  positionLine: view({ flexDirection: 'row' }),
  position: text({ flex: 1, fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  salary: text({
    flexShrink: 0,
    marginLeft: 20,
    fontSize: 16,
    fontWeight: 'bold',
    lineHeight: 22,
    textAlign: 'right',
    color: tokens['common-blue'],
  }),
  tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 }),
  tag: view({
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 36,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  tagText: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  description: text({ marginVertical: 12, fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
  company: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 60,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  clogo: netImage({ width: 36, height: 36, borderRadius: 4 }),
  companyContent: view({ flex: 1 }),
  compantName: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  companyInfo: text({ fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
  bottom: view({ flexDirection: 'row', justifyContent: 'space-around', height: 44, marginTop: 16 }),
  statusText: text({ fontSize: 16, lineHeight: 44, color: tokens['common-tertiary'] }),
}))
