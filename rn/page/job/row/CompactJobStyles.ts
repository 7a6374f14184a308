import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A job beside the sign of its company. */
export const CompactJobStyles = makeParts(tokens => ({
  Main: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    margin: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: tokens['bg-card'],
  }),
  Logo: netImage({ width: scaleSize(88), height: scaleSize(88), borderRadius: scaleSize(16) }),
  Content: view({ flex: 1, marginLeft: scaleSize(24) }),
  PositionInfo: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  Title: text({
    maxWidth: scaleSize(340),
    fontSize: scaleSize(32),
    fontWeight: '600',
    lineHeight: scaleSize(44),
    color: tokens['common-primary'],
  }),
  Salary: text({ fontSize: scaleSize(32), fontWeight: 'bold', color: tokens['common-blue'] }),
  ComponayInfo: text({
    marginTop: scaleSize(8),
    marginLeft: scaleSize(12),
    fontSize: scaleSize(24),
    color: tokens['common-secondary'],
  }),
}))
