/*
 * Puts a like button and a comment button into the shared comment bar and supplies the state which
 * that bar works on. Names, the member's card and the comment count come from the article store,
 * while the likes and the callbacks come from the page. The open keyboard panel is kept here, so
 * presses on the input and the bar itself change the same value.
 */
import { useEffect, useMemo, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isOnWifi } from '@/core/device/isOnWifi'
import { nameWith } from '@/core/util/nameWith'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { ArticleFeed, ArticlePerson } from '@/page/content/article/ArticleFeed'
import { useArticle } from '@/page/content/article/store/articleStore'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import { commentPlaceholder } from '@/page/content/comment/identity/commentHints'
import type { KeyboardPanelKind } from '@/page/content/comment/store/CommentHost'
import { CommentUserNameType, getDefaultName } from '@/page/content/comment/userNames'
import type { SentComment } from '@/page/post/actions/commentApi'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  fid: ArticleFeed['id']
  likes: ArticleFeed['likes']
  /**
   * Together with onSendSuccess it passes through to the comment bar unchanged.
   */
  sendComment: (input: CommentSendInput) => Promise<SentComment>
  onSendSuccess: (reply: SentComment, input: CommentSendInput) => void
  onLikePress: () => void
  onCommentBtnPress: () => void
}

const { Option, Count } = makeParts(tokens => ({
  Option: touchable({ alignItems: 'center', minWidth: 40, paddingVertical: 4 }),
  Count: text(
    { fontSize: 11, lineHeight: 14, color: tokens['common-secondary'] },
    { liked: { color: tokens['common-blue'] } },
  ),
}))

/** Every comment on an article goes into the member's own feed too. */
const withoutChoice = { forward: false }
/**
 * Fills the setters whose values are fixed here: there is no reply target, and the names are
 * derived from the article store.
 */
const ignore = () => {}

/** The host may have kept no names yet: there is but one under an article. */
const ownName = ({ name, avatar, judge }: ArticlePerson): CommentUserName => ({
  username_type: CommentUserNameType.realName,
  display_name: name,
  avatar,
  judge,
  is_default: 1,
  idx: 0,
})

/** The input at the foot of an article, with the like and the way to what others say. */
export function ArticleBar({ fid, likes, onLikePress, onCommentBtnPress, ...sending }: Props) {
  const { tokens } = useTheme()
  const offered = useArticle(get => get('comment_usernames'))
  const user = useArticle(get => get('extraInfo')?.mycard)
  // Offered names win. With none offered, the member's own card makes a list of one, and without a
  // card the empty list stays until either arrives. The memo keeps the built array the same
  // between renders.
  const names = useMemo(() => (offered.length > 0 || !user ? offered : [ownName(user)]), [offered, user])
  const cmtCount = useArticle(get => get('comment_data')?.n ?? 0)
  const [keyboardPanelVisible, changeKeyboardPanelVisible] = useState<KeyboardPanelKind>('none')
  const [isWifi, setWifi] = useState(false)
  // The connection is asked about once, after mounting, and counts as not Wi-Fi until the answer
  // comes. React takes what an effect returns for a cleanup function, so void keeps the promise
  // from being returned.
  useEffect(() => void isOnWifi().then(setWifi), [])
  // Only the type goes into the placeholder's memo, so a new list of names with the same default
  // type does not compute the hint again.
  const username_type = getDefaultName(names)?.username_type
  const placeholder = useMemo(() => commentPlaceholder({ username_type, isWifi }), [username_type, isWifi])

  // Only the number 1 counts as liked, so missing likes mean not liked.
  const liked = likes?.me === 1
  const like = useDeliberateTap(liked, onLikePress)
  // Both name fields get the same list, as this bar does not let the member change it.
  const store = {
    keyboardPanelVisible,
    changeKeyboardPanelVisible,
    // Answers are written on a page of their own.
    replyData: null,
    setReplyData: ignore,
    commentUserNames: names,
    offeredUserNames: names,
    changeUserNames: ignore,
    isForRealNames: false,
    commentPlaceholder: placeholder,
  }
  // A count of zero gives way to the word for the action: 12 likes show 12, while 0 or no likes
  // show 赞. The comment count follows the same rule.
  return (
    <CommentBar
      {...sending}
      store={store}
      fid={String(fid)}
      onInputPress={() => changeKeyboardPanelVisible('text')}
      onEmojiPress={() => changeKeyboardPanelVisible('emoji')}
      funcConfig={withoutChoice}
    >
      <Option accessibilityLabel={nameWith('赞', likes?.n)} accessibilityState={{ selected: liked }} onPress={like}>
        <IconPicture
          kind={liked ? 'liked' : 'like'}
          size={20}
          color={tokens[liked ? 'common-blue' : 'common-secondary']}
        />
        <Count liked={liked}>{likes?.n || '赞'}</Count>
      </Option>
      <Option accessibilityLabel={nameWith('评论', cmtCount)} onPress={onCommentBtnPress}>
        <IconPicture kind="comment" size={20} color={tokens['common-secondary']} />
        <Count>{cmtCount || '评论'}</Count>
      </Option>
    </CommentBar>
  )
}
