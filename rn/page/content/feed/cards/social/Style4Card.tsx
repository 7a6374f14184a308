/*
 * Draws a style4 block with an optional title line above one of three bodies, chosen by what the
 * block holds. Company details come first, then a background picture, and a plain contact line is
 * left for the rest. The card decides only the layout: taps go to the store, along with the card's
 * place in the list, and the store acts on them.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { usePageContext } from '@/core/page/PageContext'
import { Anniversary } from '@/page/content/feed/cards/social/Anniversary'
import { ContactLine } from '@/page/content/feed/cards/social/ContactLine'
import { FriendFeedCardShell } from '@/page/content/feed/cards/social/FriendFeedCardShell'
import { NoteLine } from '@/page/content/feed/cards/social/NoteLine'
import { PersonOnBackground } from '@/page/content/feed/cards/social/PersonOnBackground'
import type { Style4CardStore } from '@/page/content/feed/cards/stores/Style4CardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'

const { Content, Words } = makeParts(tokens => ({
  Content: view({ gap: 10 }),
  Words: part(DrefLegacyText, { fontSize: 14, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** A person's day: years at a company, a new place, a promotion. */
export const Style4Card = observer(function Style4Card(props: StoreCardProps<Style4CardStore>) {
  const { ref, dataStore, idx, scene, isSocial, isV6 } = props
  const context = usePageContext()
  const { data, styleData: person } = dataStore
  const { icon, title, text, card_bg, company_icon, company_name } = person
  // An icon or a name alone is enough. This also wins over card_bg, so a block with both a company
  // and a picture draws Anniversary, and only then does the title line get a tap of its own.
  const isAnniversary = Boolean(company_icon || company_name)

  const onPressAvatar = () => dataStore.onAvatarClick(idx)
  const renderAnniversaryContent = () => (
    <Anniversary person={person} onPressAvatar={onPressAvatar} onPressCompany={() => dataStore.onCompanyClick(idx)} />
  )
  const renderContent = () => <PersonOnBackground person={person} onPressAvatar={onPressAvatar} />
  // Only this body writes the text itself, and drops the Words part when there is none. The other
  // two are handed the whole person.
  const renderNewContent = () => (
    <Content>
      <ContactLine contact={person} onPressAvatar={onPressAvatar} />
      {text ? <Words text={text} /> : null}
    </Content>
  )
  return (
    <FriendFeedCardShell
      {...{ ref, dataStore, idx, isSocial, isV6 }}
      look="post"
      onPress={() => dataStore.onPressCard({ context, position: idx, scene })}
    >
      {icon ? (
        <NoteLine
          feed={data}
          icon={icon}
          title={title}
          isHeadline={isAnniversary}
          onPress={isAnniversary ? () => dataStore.onTitleClick(idx) : undefined}
        />
      ) : null}
      {isAnniversary ? renderAnniversaryContent() : card_bg ? renderContent() : renderNewContent()}
    </FriendFeedCardShell>
  )
})
