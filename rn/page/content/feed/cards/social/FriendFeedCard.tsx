/*
 * Draws a feed card about a contact: a title line, the person, up to two theme lines, and the talk
 * below them. What it shows is read from the store inside an observer, so a change of the
 * observable fields read here draws it anew. Presses on the card and on the avatar go back to the
 * store with the page context and the card's index, while FriendFeedFrame decides when the first
 * showing is reported.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { usePageContext } from '@/core/page/PageContext'
import { CardBody } from '@/page/content/feed/cards/social/CardBody'
import { CardTalk } from '@/page/content/feed/cards/social/CardTalk'
import { ContactLine } from '@/page/content/feed/cards/social/ContactLine'
import { FriendFeedFrame } from '@/page/content/feed/cards/social/FriendFeedFrame'
import { NoteLine } from '@/page/content/feed/cards/social/NoteLine'
import type { FriendFeedCardStore } from '@/page/content/feed/cards/stores/FriendFeedCardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'

type Id = number | string

interface Props extends StoreCardProps<FriendFeedCardStore> {
  /** The card is shown for the first time: the post, and whom it tells of. */
  pingCardShow?: (fid: Id, fuid?: Id) => void
  /** Leaves out what others say, and what the reader could. */
  hide_quick_comment?: boolean
  /** Leaves out what others say. */
  show_quick_comment_without_list?: boolean
}

const { Row, CardTitleIconView, CardTitleIcon, Content, UserInfo, ThemeWrap, ThemeLine, ThemeSubLine } = makeParts(
  tokens => ({
    Row: view({ flexDirection: 'row' }),
    CardTitleIconView: view({ height: 20, marginRight: 8, justifyContent: 'center' }),
    CardTitleIcon: image({ width: 20, height: 20 }),
    Content: view({}, { besideIcon: { flex: 1 } }),
    UserInfo: view({}, { hasTheme: { paddingBottom: 16 } }),
    ThemeWrap: view({ marginTop: 10, gap: 4 }),
    ThemeLine: part(DrefLegacyText, { fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
    ThemeSubLine: part(DrefLegacyText, { fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
  }),
)

/** Something new of a contact. */
export const FriendFeedCard = observer(function FriendFeedCard(props: Props) {
  const { ref, dataStore, idx, isSocial, isV6, pingCardShow, hide_quick_comment } = props
  const context = usePageContext()
  const { data, styleData } = dataStore
  // Without header_field, icon and title are undefined; without avatar_field, the contact line
  // gets no texts. These defaults act on undefined only, whereas the ?? for body_field takes null
  // as well.
  const { header_field: { icon, name: title } = {}, avatar_field = {}, body_field } = styleData
  const { theme_line, theme_sub_line } = body_field ?? {}
  // One line is enough, and an empty string counts as none. The flag governs both the 16 of
  // padding below the person and ThemeWrap, whose top margin of 10 would otherwise leave a gap
  // with nothing under it.
  const hasTheme = Boolean(theme_line || theme_sub_line)

  // Built once and placed by either branch below. In the social form the icon stands in its own
  // column, so NoteLine gets none and it is not drawn twice. isFixed keeps NoteLine's row at 20 or
  // more even without a title, the same height as the icon's box. hide_quick_comment sets both
  // hiding flags of CardTalk, while show_quick_comment_without_list sets only hidesComments.
  const content = (
    <Content besideIcon={isSocial}>
      <CardBody>
        <NoteLine feed={data} icon={isSocial ? undefined : icon} title={title} isFixed />
        <UserInfo hasTheme={hasTheme}>
          <ContactLine
            contact={avatar_field}
            onPressAvatar={() => dataStore.onAvatarClick({ context, position: idx })}
          />
          {hasTheme ? (
            <ThemeWrap>
              {theme_line ? <ThemeLine text={theme_line} /> : null}
              {theme_sub_line ? <ThemeSubLine text={theme_sub_line} /> : null}
            </ThemeWrap>
          ) : null}
        </UserInfo>
      </CardBody>
      <CardTalk
        dataStore={dataStore}
        idx={idx}
        isV6={isV6}
        look="friend"
        hidesComments={hide_quick_comment || props.show_quick_comment_without_list}
        hidesQuickComments={hide_quick_comment}
        alwaysHasBar
      />
    </Content>
  )
  // The id falls back to an empty string, and fuid stays undefined when the item has no style63 or
  // no avatar_field. Without pingCardShow nothing is called here, but the frame still does its own
  // tracking.
  return (
    <FriendFeedFrame
      ref={ref}
      dataStore={dataStore}
      onPress={() => dataStore.onPressCard({ context, position: idx })}
      onFirstShow={() => pingCardShow?.(data.id ?? '', data.style63?.avatar_field?.fuid)}
      isSocial={isSocial}
    >
      {isSocial ? (
        <Row>
          {icon ? (
            <CardTitleIconView>
              <CardTitleIcon source={{ uri: icon }} resizeMode="contain" />
            </CardTitleIconView>
          ) : null}
          {content}
        </Row>
      ) : (
        content
      )}
    </FriendFeedFrame>
  )
})
