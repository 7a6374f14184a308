import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { memberColor } from '@/styles/member/memberColor'

/** A banner over a picture: a title and a line of text, which give way to the pill beside them. */
export const GoldBannerCardStyles = makeParts(() => ({
  Container: view({}),
  MockImg: image({ width: '100%', height: 122 }),
  Content: view({
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
  }),
  Banner: image({ ...covering, borderRadius: 8 }),
  Left: view({ flexShrink: 1 }),
  Title: text({ marginRight: 20, marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: memberColor.brown }),
  Desc: view({ flexDirection: 'row', alignItems: 'flex-start', flexShrink: 1, marginRight: 20 }),
  DescText: text({ flexShrink: 1, fontSize: 12, lineHeight: 16, color: memberColor.gold }),
  DescIcon: image({ width: 14, height: 14, marginTop: 1, marginLeft: 2 }),
  Right: text({
    flexShrink: 0,
    paddingHorizontal: 14,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    fontWeight: 'bold',
    color: memberColor.cream,
    backgroundColor: memberColor.gold,
  }),
}))
