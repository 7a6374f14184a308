import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'

/** Who links the member with a job. */
export const CommonFriendsParts = makeParts(tokens => ({
  CmfView: view({ flexDirection: 'row', alignItems: 'center', marginTop: 12 }),
  LeftIcon: image({ width: 16, height: 16, marginRight: 4 }),
  AvatarGroup: view({ flexDirection: 'row' }),
  Avatar: netImage(
    {
      width: 18,
      height: 18,
      marginLeft: -4,
      borderWidth: 1,
      borderRadius: 9,
      borderColor: tokens['tag-gray-bg'],
    },
    { is_first: { marginLeft: 0 } },
  ),
  CmfContent: view({ flexShrink: 1, flexDirection: 'row', marginLeft: 4 }),
  CmfTextName: text({
    flexShrink: 1,
    maxWidth: 118,
    fontSize: 12,
    lineHeight: 17,
    color: tokens['common-secondary'],
  }),
  CmfTextDesc: text({ flexShrink: 0, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))
