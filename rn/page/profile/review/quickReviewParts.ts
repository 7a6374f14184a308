import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A card on which a friend is reviewed with one tap. */
export const { Container, AvatarWrap, NameAndCompanyWrap, NextIcon, QuickCommonWrap, CommentItem, CommentText } =
  makeParts(tokens => ({
    Container: view({
      marginTop: scaleSize(24),
      marginHorizontal: scaleSize(32),
      paddingBottom: scaleSize(24),
      borderRadius: scaleSize(16),
      backgroundColor: tokens['bg-card'],
    }),
    AvatarWrap: view({
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: scaleSize(24),
      marginHorizontal: scaleSize(24),
    }),
    NameAndCompanyWrap: view({ flex: 1, justifyContent: 'center', marginLeft: scaleSize(8) }),
    NextIcon: image({ width: scaleSize(24), height: scaleSize(24), marginLeft: scaleSize(40) }),
    QuickCommonWrap: view({
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: scaleSize(26),
      marginLeft: scaleSize(22),
    }),
    CommentItem: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      height: scaleSize(56),
      marginRight: scaleSize(14),
      paddingHorizontal: scaleSize(32),
      borderRadius: scaleSize(28),
      backgroundColor: tokens['tag-gray-bg'],
    }),
    CommentText: text({ fontSize: 12, color: tokens['common-primary'] }),
  }))
