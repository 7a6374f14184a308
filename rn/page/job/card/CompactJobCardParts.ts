import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** A job in two lines. */
export const CompactJobCardParts = makeParts(tokens => ({
  JobCardView: view({ flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 }),
  PositionBox: view({ flexShrink: 1 }),
  PositionNameBoxView: view({ flexDirection: 'row', alignItems: 'center' }),
  PositionNameText: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  UrgentText: text({
    minHeight: 14,
    marginLeft: 4,
    paddingHorizontal: 2,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    color: tokens['common-red'],
    backgroundColor: 'rgba(255, 0, 31, 0.1)',
  }),
  PositionInfoView: view({ flexDirection: 'row', alignItems: 'center', marginTop: 4 }),
  PositionInfoText: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  DevideLineView: view({ width: 1, height: 12, marginHorizontal: 8, backgroundColor: tokens['common-border'] }),
  MoreBox: view({ flex: 1, flexDirection: 'row', justifyContent: 'flex-end' }),
  MoreBoxCenter: view({ flexDirection: 'row', alignItems: 'center' }),
  MoreBoxText: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))
