import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { themes } from '@/core/theme/Theme'

/** A bar that tells of new members whom nobody has welcomed yet. */
export const unreadNewUserParts = makeParts(tokens => ({
  UnreadNewUserContainer: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(72),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: tokens['tag-gray-bg'],
  }),
  UnreadNewUserContent: view({ flexDirection: 'row', alignItems: 'center', flexShrink: 1 }),
  LimitedTimeTag: view({
    marginRight: scaleSize(12),
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    backgroundColor: themes.light.tokens['common-green'],
  }),
  LimitedTimeText: text({ fontSize: scaleSize(20), lineHeight: scaleSize(28), color: tokens['common-text-white'] }),
  MainText: text({ flexShrink: 1, fontSize: scaleSize(26), fontWeight: 'bold', color: tokens['common-primary'] }),
  ActionButton: touchable({
    marginLeft: scaleSize(16),
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(24),
    backgroundColor: tokens['common-main'],
  }),
  ActionButtonText: text({ fontSize: scaleSize(22), lineHeight: scaleSize(30), color: tokens['common-text-white'] }),
}))
