import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** How many people there are: avatars that overlap, their number, and a button. */
export const StackedAvatarParts = makeParts(tokens => ({
  Content: view({ paddingBottom: scaleSize(16) }),
  AvatarWrap: view({ flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) }),
  Avatars: view({ flexDirection: 'row-reverse', justifyContent: 'flex-end', marginRight: scaleSize(24) }),
  AvatarView: view({
    width: scaleSize(68),
    height: scaleSize(68),
    marginRight: scaleSize(-10),
    borderWidth: scaleSize(4),
    borderRadius: scaleSize(32),
    borderColor: tokens['bg-card'],
  }),
  Avatar: image({ width: scaleSize(62), height: scaleSize(62), borderRadius: scaleSize(32) }),
  AvatarCountText: text({ flex: 1, fontSize: scaleSize(26), color: tokens['common-secondary'] }),
  Btn: touchable({
    paddingHorizontal: scaleSize(23),
    paddingVertical: scaleSize(16),
    borderRadius: scaleSize(32),
    backgroundColor: tokens['common-blue-bg'],
  }),
  BtnTxt: text({ fontSize: scaleSize(24), color: tokens['common-blue'] }),
}))
